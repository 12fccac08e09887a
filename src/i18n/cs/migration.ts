export default {
  title: 'Migrace',
  info: {
    title:
      'Vaše zařízení potřebují pro tuto verzi aplikace aktualizaci. Pak můžete využívat všechny novinky.',
    hint: 'Podle velikosti sítě to může chvíli trvat.',
    features: {
      look: 'Hezčí vzhled a pohodlnější ovládání',
      cloud: 'Linvo Cloud a Alexa',
      scheduling: 'Plány a střídání barev',
      scenes: 'Scény se zařízeními ze všech místností',
    },
  },
  wallswitch: {
    title: 'Změny ve vypínačích',
    subtitle:
      'Dosud stejný stisk skupinu zapínal i vypínal. Po aktualizaci budou akce dvě: jedna skupinu zapne, druhá ji vypne.\nSvětla tak vždy udělají, co čekáte.',
  },
  location: {
    title: 'Přejděte do místnosti',
    room: 'Místnost: {{roomName}}',
    subtitle: 'Jděte do této místnosti, aby měl telefon s jejími zařízeními co nejlepší spojení.',
    confirm: 'Jsem tady',
  },
  room: {
    title: 'Vyberte místnost',
    updated: 'Úspěšně aktualizováno',
    updated_count: 'Aktualizováno ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ještě neaktualizováno',
    progress: 'Aktualizace...',
    error: 'Aktualizace se nezdařila. Klepnutím to zkusíte znovu.',
    low_battery: 'Baterie je slabá',
  },
  loading: {
    title: 'Aktualizace: {{roomName}}',
    all: 'Aktualizovat vše',
    stop: 'Po tomto zařízení zastavit',
    tasks: {
      prepare: 'Příprava aktualizace',
      update: 'Aktualizace zařízení',
      migrate: 'Obnovení konfigurace',
    },
    abort_alert: {
      title: 'Počkejte prosím',
      description:
        'Když teď skončíte, síť může přestat fungovat. Počkejte na dokončení aktualizace a nechte aplikaci otevřenou.',
    },
  },
  success: {
    title: 'Hotovo!',
    subtitle: 'Všechna zařízení jsou aktualizovaná. Místnost: {{roomName}}',
    configuration: 'Konfigurace všech zařízení je aktualizovaná. Místnost: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Vítejte v nové aplikaci!\nVaše síť je aktuální. Podívejte se, co je nového.',
      button: 'Co je nového',
    },
    scenes: {
      title: 'Scény',
      description:
        'Scény už nepatří ke skupině. Mají vlastní kartu a mohou zahrnovat zařízení ze všech místností.',
    },
    home: {
      title: 'Domů',
      description:
        'Z domovské stránky se dostanete do místností a k zařízením. Označte si skupiny, scény a zařízení jako oblíbené a najdete je tam.',
    },
    schedules: {
      title: 'Plány',
      description: 'Nechte světla, ať se sama zapínají a vypínají v časech, které si zvolíte.',
    },
  },
  configuration: {
    title: 'Změny v konfiguraci',
    description:
      'Aby se vešly nové funkce, například plány, může mít zařízení současně méně funkcí. EnOcean se proto vypne zde:',
    info: 'Chcete-li později EnOcean vypínač znovu přidat, použijte méně portů.',
    device_subtitle: 'Dosažen limit konfigurace',
  },
  furniture_sensor: {
    title: 'Změny v senzorech',
    description: 'Senzor už nemůže aktivovat scénu.\nVyberte mu místo ní předvolbu.',
  },
  help: {
    title: 'Nápověda',
    description:
      'Zůstaňte poblíž zařízení, které aktualizujete, zkontrolujte, že je zapnuté, a odpojte od sítě jiné aplikace, například Orvanta Linvo Mesh v1.',
    button_title: 'Další informace',
  },
};
