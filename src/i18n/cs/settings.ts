/**
 * Supplies the Czech wording for the settings menu, the app's modes, its appearance and the
 * network's light presets. The switch texts are keyed by the mode being entered, so going from
 * control to setup uses to.setup; the confirm label is shared, and locked mode has no entry there.
 * Presets are saved into the devices themselves, which is why their texts cover progress,
 * unreachable devices and a request to keep the app open. In the theme choice, system means
 * following the phone. The label for behaviour after a power cut matches the header of the power
 * settings texts, so change the two together.
 */
export default {
  lock: 'Zamknout',
  share: 'Sdílet',
  disconnect: 'Opustit',
  about_title: 'O aplikaci',
  unlock: 'Odemknout',
  connect: 'Připojit',
  section: {
    about: 'O aplikaci',
  },
  item: {
    rooms: 'Místnosti',
    expert: 'Expertní nastavení',
    about: 'O aplikaci',
    demo: 'Demo režim',
    debug: 'Ladicí záznamy',
    network: 'Síť',
    terms: 'Podmínky použití',
    feedback: 'Zpětná vazba',
    privacy: 'Ochrana osobních údajů',
    help: 'Nápověda a návod k použití',
    power_settings: 'Chování po výpadku proudu',
    firmware_updates: 'Aktualizace firmwaru',
    add_device: 'Přidat zařízení',
    whats_new: 'Historie verzí',
    version: 'Verze',
    theme: 'Motiv',
    network_settings: 'Nastavení sítě',
    appearance: 'Vzhled',
  },
  mode: {
    control: 'Režim ovládání',
    setup: 'Režim nastavení',
    locked: 'Uzamčený režim',
    switch: {
      confirm: 'Přepnout',
      to: {
        setup: {
          title: 'Přepnout do režimu nastavení?',
          description: 'Režim nastavení je určený pro odborníky. Přidávají a konfigurují se v něm zařízení.',
        },
        control: {
          title: 'Přepnout do režimu ovládání?',
          description: 'Do režimu nastavení se můžete kdykoli vrátit.',
        },
      },
    },
  },
  theme: {
    system: 'Jako v telefonu',
    light: 'Světlý',
    dark: 'Tmavý',
  },
  appearance: {
    device_details: {
      title: 'Podrobnosti zařízení',
      default: 'Standardní',
      extended: 'Rozšířené',
    },
  },
  presets: {
    title: 'Předvolby',
    description: 'Upravte předvolby této sítě',
    light_settings: {
      title: 'Nastavení světla',
      brightness: 'Jas',
      temperature: 'Teplota barvy',
      color: 'Barva',
      save: 'Uložit do všech zařízení',
    },
    progress: {
      success: {
        title: 'Hotovo!',
        subtitle: 'Předvolba byla uložena',
      },
      abort_alert: {
        title: 'Počkejte prosím',
        description:
          'Předvolba se ještě ukládá do vašich zařízení. Počkejte na dokončení a nechte aplikaci otevřenou.',
      },
      unreachable: {
        no_connection: 'Nedostupná zařízení',
        info: 'Některá zařízení neodpovídají. Zkontrolujte, že mají napájení a že jste blízko. Aplikace to zkouší dál.',
      },
      updating: {
        title: 'Ukládání předvolby',
      },
    },
  },
};
