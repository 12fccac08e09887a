/**
 * Supplies the Danish text for the dashboard as one nested object of constant strings, with no
 * logic of its own, so whoever reads it picks the key that fits the state. In
 * checklist.rooms.empty the choice goes by number: none carries no placeholder, while single and
 * multiple both take {{count}} and differ only in the noun, so 1 with single reads "1 rum har
 * ingen enhed tildelt" and 3 with multiple reads "3 rum har ingen enheder tildelt". The
 * placeholder name must stay untranslated, or the number has nowhere to go. The \n in empty_hint
 * and battery_infobox.description is a real line break inside the text.
 */
export default {
  room_title: 'Rum',
  empty_hint:
    'Ingen favoritter endnu.\nMarker grupper, scenarier og enheder som favoritter for at samle dem her',
  finish_installation: 'Afslut installationen',
  room_title_all: 'Alle rum',
  unconfigured_gateway: {
    title: 'Konfigurer gateway',
    description: 'Der er føjet en gateway til netværket. Netværkets ejer kan nu konfigurere den',
    button: 'Start konfigurationen',
  },
  unlinked: {
    title: 'Link Alexa Skill',
    description: 'Link din Linvo Cloud-konto til Alexa for at styre dine enheder med stemmen',
    button: 'Link Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Færdiggør opsætningen af enheder',
    },
    sensors: {
      title: 'Forbind sensorer',
      connected: 'Alle sensorer er forbundet',
      not_connected: 'Nogle sensorer er ikke forbundet',
    },
    batteries: {
      title: 'Kontroller batterier',
      good_condition: 'Alle batterier er i orden',
      bad_condition: 'Nogle batterier skal udskiftes',
      no_warning: 'Ingen batteriadvarsler',
    },
    firmware: {
      title: 'Opdater firmware',
      updated: 'Alle enheder er opdaterede',
      update_required: 'Nogle enheder skal opdateres',
    },
    rooms: {
      title: 'Føj enheder til rum',
      empty: {
        none: 'Alle rum har enheder',
        single: '{{count}} rum har ingen enhed tildelt',
        multiple: '{{count}} rum har ingen enheder tildelt',
      },
    },
  },
  unfinished_device: {
    title: 'Opsætningen er ikke færdig',
    description: 'En af dine enheder virker ikke endnu, fordi opsætningen blev afbrudt.',
  },
  battery_infobox: {
    title: 'Udskift batteri',
    description:
      'Batteriet i en af dine enheder er ved at være tomt.\nUdskift det så hurtigt som muligt, så alt bliver ved med at virke.',
    goto: 'Gå til enheden',
  },
  empty: {
    hint: 'Grupper, scenarier og enheder, som du har markeret som favoritter, vises her.',
    button: 'Administrer favoritter',
  },
  migration: {
    title: 'Migreringen er ikke færdig',
    description: 'Alle enheder er ikke migreret endnu. Afslut migreringen for at bruge alt det nye.',
    button: 'Fortsæt',
  },
};
