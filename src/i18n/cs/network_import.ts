export default {
  qr: {
    loading_title: 'Stahování sítě',
    success_description: 'Síť je stažená a připravená k použití',
    permissions: {
      title: 'Přístup k fotoaparátu',
      description: 'Aplikace potřebuje fotoaparát, aby naskenovala QR kód sítě.',
      description_extension: 'Kdykoli to můžete změnit v nastavení telefonu.',
    },
    scanner: {
      title: 'Naskenujte QR kód sítě',
      invalid_url: 'Tento QR kód neobsahuje síť. Zkuste prosím jiný.',
    },
    error: {
      download: {
        title: 'Stažení se nezdařilo',
        subtitle: 'Síť se nepodařilo stáhnout. Zkontrolujte připojení k internetu a zkuste to znovu.',
      },
      import: {
        title: 'Import se nezdařil',
        subtitle: 'Síť nebyla importována. Zkontrolujte soubor nebo QR kód a zkuste to znovu.',
      },
    },
    abort_alert: {
      title: 'Počkejte prosím',
      description:
        'Když teď skončíte, síť může přestat fungovat. Počkejte na dokončení importu a nechte aplikaci otevřenou.',
    },
  },
  incompatible_alert: {
    title: 'Nepodporovaná síť',
    description: 'Tato síť vznikla v novější verzi aplikace. Aktualizujte aplikaci a pak ji použijte.',
    button: {
      update: 'Aktualizovat aplikaci',
      cancel: 'Zrušit',
    },
  },
  import: {
    loading_title: 'Import sítě',
    unlock_description: 'Aplikace je zamčená. Zadejte PIN, abyste mohli síť importovat.',
    success_description: 'Síť je importovaná a připravená k použití',
    left_out:
      'Něco z ní se nepodařilo přečíst a chybí. Zařízení z tohoto seznamu musíte před novým přidáním resetovat:',
  },
  replace_alert: {
    title: 'Nahradit síť?',
    description:
      'Tuto síť už v telefonu máte. Když ji nahradíte, ztratíte všechny změny provedené v tomto telefonu.',
    missing:
      'Tuto síť už v telefonu máte a jen váš telefon zná: {{names}}.\nKdyž obě sloučíte, zůstane to zachováno a vše ostatní bude jako v nové síti. Když síť nahradíte, přijdete o to a zařízení z tohoto seznamu budete muset před novým přidáním resetovat.',
    returning:
      'Ve vašem telefonu smazáno, ale v nové síti stále je: {{names}}.\nKdyž síť nahradíte, vrátí se to. Když obě sloučíte, zůstane to smazané.',
    ending: 'V každém případě zmizí, protože to potřebuje scénu, která byla v nové síti smazána: {{names}}.',
    clash:
      '{{here}} a {{there}} mají stejnou adresu a vždy by reagovaly společně. Zvolte Zrušit, smažte v tomto telefonu {{here}} a pak soubor otevřete znovu.',
    left: 'Podle nové sítě byla tato zařízení smazána nebo znovu přidána: {{names}}.\nPokud to není pravda, zvolte Zrušit, jinak je váš telefon už nebude moci ovládat.',
    replace: 'Nahradit',
    combine: 'Sloučit',
  },
  error: {
    stranger: {
      title: 'Toto je jiná síť',
      subtitle:
        'Vydává se za {{name}}, ale její klíče k vašim zařízením nepatří. {{name}} zůstává beze změny.',
    },
    version: {
      title: 'Nepodporovaná verze',
      subtitle: `Tato síť vznikla v novější verzi aplikace. Aktualizujte aplikaci a importujte síť znovu.

Verze sítě: {{version}}
Nejvyšší podporovaná verze: {{maxSupportedVersion}}`,
    },
  },
};
