/**
 * Holds the Norwegian texts for the home page: hints for empty favourites, cards that call for an
 * action, and the installation checklist. The checklist items pair a text for the good state with
 * one for work left to do, and batteries add a third for no warnings. For rooms without devices,
 * both single and multiple take count; as 'rom' is the same in singular and plural, they differ
 * only in 'enhet' and 'enheter': '1 rom har ingen enhet tildelt', but '3 rom har ingen enheter
 * tildelt'. The none text has no count, so it can't be swapped with them.
 */
export default {
  room_title: 'Rom',
  empty_hint: 'Ingen favoritter ennå.\nMerk grupper, scener og enheter som favoritter for å samle dem her',
  finish_installation: 'Fullfør installasjonen',
  room_title_all: 'Alle rom',
  unconfigured_gateway: {
    title: 'Konfigurer gateway',
    description: 'En gateway er lagt til i nettverket. Eieren av nettverket kan nå konfigurere den',
    button: 'Start konfigurasjonen',
  },
  unlinked: {
    title: 'Koble til Alexa-skill',
    description: 'Koble Linvo Cloud-kontoen din til Alexa for å styre enhetene dine med stemmen',
    button: 'Koble til Alexa-skill',
  },
  checklist: {
    unfinished: {
      title: 'Fullfør oppsettet av enheter',
    },
    sensors: {
      title: 'Koble til sensorer',
      connected: 'Alle sensorer er koblet til',
      not_connected: 'Noen sensorer er ikke koblet til',
    },
    batteries: {
      title: 'Sjekk batterier',
      good_condition: 'Alle batterier er i orden',
      bad_condition: 'Noen batterier må byttes',
      no_warning: 'Ingen batterivarsler',
    },
    firmware: {
      title: 'Oppdater firmware',
      updated: 'Alle enheter er oppdatert',
      update_required: 'Noen enheter må oppdateres',
    },
    rooms: {
      title: 'Legg enheter i rom',
      empty: {
        none: 'Alle rom har fått enheter',
        single: '{{count}} rom har ingen enhet tildelt',
        multiple: '{{count}} rom har ingen enheter tildelt',
      },
    },
  },
  unfinished_device: {
    title: 'Oppsettet er ikke ferdig',
    description: 'En av enhetene dine virker ikke ennå, fordi oppsettet ble avbrutt.',
  },
  battery_infobox: {
    title: 'Bytt batteri',
    description:
      'Batteriet i en av enhetene dine er nesten tomt.\nBytt det så snart som mulig, så alt fortsetter å virke.',
    goto: 'Gå til enheten',
  },
  empty: {
    hint: 'Her vises favorittene dine: grupper, scener og enheter.',
    button: 'Administrer favoritter',
  },
  migration: {
    title: 'Migreringen er ikke ferdig',
    description: 'Ikke alle enheter er migrert ennå. Fullfør migreringen for å bruke alt det nye.',
    button: 'Fortsett',
  },
};
