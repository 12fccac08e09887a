/**
 * Supplies the Dutch texts for the dashboard: rooms, favourites, the installation checklist and
 * notices that ask for action. Most checklist items pair a title with one text per outcome, so the
 * state has to be worked out before a key is chosen; batteries have three, as `no_warning` is
 * separate from `good_condition`. Rooms without devices are chosen by number: 0 takes `none`,
 * which has no placeholder, 1 gives "1 kamer heeft nog geen apparaat", and 3 gives "3 kamers
 * hebben nog geen apparaat". Noun and verb both change, so `single` and `multiple` can't share one
 * text. The notices pair a title and description, mostly with a button label.
 */
export default {
  room_title: 'Kamers',
  empty_hint:
    'Nog geen favorieten.\nMarkeer groepen, scènes en apparaten als favoriet om ze hier te verzamelen',
  finish_installation: 'Installatie voltooien',
  room_title_all: 'Alle kamers',
  unconfigured_gateway: {
    title: 'Gateway configureren',
    description:
      'Er is een gateway aan het netwerk toegevoegd. De eigenaar van het netwerk kan hem nu configureren',
    button: 'Configuratie starten',
  },
  unlinked: {
    title: 'Alexa-skill koppelen',
    description: 'Koppel je Linvo Cloud-account aan Alexa om je apparaten met je stem te bedienen',
    button: 'Alexa-skill koppelen',
  },
  checklist: {
    unfinished: {
      title: 'Apparaten verder instellen',
    },
    sensors: {
      title: 'Sensoren verbinden',
      connected: 'Alle sensoren zijn verbonden',
      not_connected: 'Sommige sensoren zijn niet verbonden',
    },
    batteries: {
      title: 'Batterijen controleren',
      good_condition: 'Alle batterijen zijn in orde',
      bad_condition: 'Sommige batterijen moeten worden vervangen',
      no_warning: 'Geen batterijwaarschuwingen',
    },
    firmware: {
      title: 'Firmware bijwerken',
      updated: 'Alle apparaten zijn bijgewerkt',
      update_required: 'Sommige apparaten hebben een update nodig',
    },
    rooms: {
      title: 'Apparaten aan kamers toevoegen',
      empty: {
        none: 'Alle kamers hebben apparaten',
        single: '{{count}} kamer heeft nog geen apparaat',
        multiple: '{{count}} kamers hebben nog geen apparaat',
      },
    },
  },
  unfinished_device: {
    title: 'Instellen niet voltooid',
    description: 'Een van je apparaten werkt nog niet, omdat het instellen is onderbroken.',
  },
  battery_infobox: {
    title: 'Batterij vervangen',
    description:
      'De batterij van een van je apparaten is bijna leeg.\nVervang hem zo snel mogelijk, zodat alles blijft werken.',
    goto: 'Naar het apparaat',
  },
  empty: {
    hint: 'Hier verschijnen je favoriete groepen, scènes en apparaten.',
    button: 'Favorieten beheren',
  },
  migration: {
    title: 'Migratie nog niet voltooid',
    description:
      'Nog niet alle apparaten zijn gemigreerd. Voltooi de migratie om alles wat nieuw is te gebruiken.',
    button: 'Doorgaan',
  },
};
