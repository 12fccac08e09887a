/**
 * Collects the Finnish texts for expert functions: mesh parameters, resetting devices, the
 * provisioner address, the gateway and update mode. Applying parameters can end in two ways, and
 * info_without is the wording for a partial result, listing the unchanged devices after a colon.
 * That position lets names holds one device or several without Finnish case endings. The
 * remaining-time texts carry only the unit, so the number has to be placed in front: 5 with
 * minutes_remaining reads "5 min jäljellä". Delays are described in milliseconds, and the values
 * shown beside them must use that unit. The three-second wait in the update help is plain text and
 * follows no setting.
 */
export default {
  update_devices_header: 'Päivitä laitteet',
  advanced_section_header: 'Sovelluksen lisäasetukset',
  device_list_info: {
    header: 'Näytä laitteen tiedot',
    description: 'Näytä laitteen Zentrion nimi',
  },
  group_publish: {
    header: 'Synkronoi ryhmien laitteet',
    description: 'Kaikki laitteet julkaisevat tilamuutoksensa',
  },
  enable: {
    header: 'Ota parametriasetukset käyttöön',
    description: 'Muuta teknisiä parametreja',
    info: {
      header: 'Tärkeää',
      description:
        'Käytä näitä asetuksia vain, jos tunnet Bluetooth Meshin parametrit. Muuten voi tulla ongelmia!',
    },
  },
  global: {
    parameter_header: 'Yleiset parametrit',
    network_paramerters: {
      header: 'Laitteiden lähetysasetukset',
      description: 'Muuta verkon parametreja',
    },
    process: {
      title: 'Päivitetään verkon parametreja',
      done: 'Verkon parametrit päivitetty',
      info: 'Parametrit ovat nyt käytössä verkon kaikissa laitteissa',
      info_without: 'Aina hereillä olevissa laitteissa on uudet parametrit. Ennallaan: {{names}}',
      description: '{{deviceName}} määritetään',
    },
  },
  parameter: {
    time: { header: 'Ajan kysely', description: 'Laitteet kysyvät toisiltaan kellonaikaa' },
    time_reach: {
      header: 'Ajan kyselyn kantama (TTL)',
      description: 'Kuinka monen laitteen kautta kysely välitetään',
    },
    presets_header: 'Verkon valmiit parametrit',
    set_all: 'Aseta kaikille laitteille',
    preset: {
      description: 'Verkon koko',
      default: 'Oletus',
      small: 'Pieni',
    },
    network: {
      retransmissions_count: {
        header: 'Lähetettyjen viestien määrä',
        description: 'Montako kertaa kukin viesti lähetetään',
      },
      transmissions_interval: {
        header: 'Lähetettyjen viestien väli',
        description: 'Viive lähetettyjen viestien välillä (ms)',
      },
    },
    relay: {
      count: {
        header: 'Välitettyjen viestien määrä',
        description: 'Montako kertaa kukin viesti välitetään',
      },
      interval: {
        header: 'Välitettyjen viestien väli',
        description: 'Viive välitettyjen viestien välillä (ms)',
      },
    },
  },
  generic: {
    progress: 'Edistyminen',
    configured: 'Määritetyt laitteet',
    failed: 'Epäonnistuneet laitteet',
    retry: 'Yritä uudelleen',
    minutes_remaining: 'min jäljellä',
    seconds_remaining: 's jäljellä',
  },
  reset: {
    header: 'Nollaa laitteita',
    title: 'Nollaa laitteita sovelluksella',
    description: 'Etsi laitteita, jotka voi nollata',
  },
  expert: {
    activate: 'Ota asiantuntija-asetukset käyttöön',
  },
  provisioner: {
    title: 'Provisiointilaite',
    address: 'Nykyinen provisiointiosoite',
    alert: {
      title: 'Vaihdetaanko provisiointiosoite?',
      description: 'Nykyisen provisiointilaitteen (puhelimen tai tabletin) unicast-osoite muuttuu',
      change: 'Vaihda',
    },
  },
  gateway: {
    title: 'Linvo-yhdyskäytävä',
    wifi: {
      title: 'Ota WiFi-vaihtoehto käyttöön',
      subtitle: 'Kokeellinen WiFi-tuki',
    },
  },
  ota: {
    title: 'Päivitystila',
    item: {
      title: 'Päivitystila sovelluksella',
      description: 'Aseta laitteita päivitystilaan',
    },
    help: {
      title: 'Ohje',
      description:
        'Katkaise virta laitteesta, jonka haluat päivitystilaan, ja kytke se takaisin. Odota vähintään kolme sekuntia siitä, kun laite ilmestyy luetteloon, ja napauta sitä. Pidä paristokäyttöisen laitteen painiketta painettuna, jotta laite pysyy hereillä.',
      button_title: 'Lue lisää',
    },
  },
};
