/**
 * Swedish texts for the settings of one network, from its name and place to firmware, radio
 * repeats, archiving and removal. Forgetting is worded in stages: a notice for when this is the
 * phone's only network, a question, then success or an error saying the network is still there.
 * The longer warning puts {{name}} in double quotes, which works unescaped because the string
 * itself is single-quoted. The leading space in suggestion_back separates it from text placed
 * before it, so trimming it would join the two. The interval texts contain no unit, so one appears
 * only if the {{interval}} value brings it.
 */
export default {
  suggestions: 'Förslag',
  new_title: 'Nytt nätverk',
  suggestion_back: ' (nätverk)',
  forget_button: 'Glöm nätverket',
  forget: {
    only_one: 'Det här är det enda nätverket på den här telefonen. Lägg till ett annat först.',
    title: 'Glömma nätverket?',
    description: 'Nätverket tas bort från den här telefonen.',
    success: 'Nätverket har tagits bort från den här telefonen',
    error: {
      title: 'Nätverket togs inte bort',
      description: 'Nätverket kunde inte läsas och finns kvar på den här telefonen. Försök igen.',
    },
    description_extended:
      'Om du glömmer "{{name}}" försvinner det från den här telefonen och du kan inte längre styra dess enheter. Dela det först om du vill behålla det.',
    button: {
      cancel: 'Avbryt',
      confirm: 'Glöm',
    },
  },
  firmware_section: {
    title: 'Firmwareversion',
    some: {
      outdated: 'Vissa enheter behöver uppdateras',
      outdated_description: 'Uppdatera dem till version {{version}} för att använda alla funktioner',
    },
    all_updated: {
      title: 'Alla enheter är uppdaterade',
      description: 'Mycket nöje med Orvanta Linvo Mesh version {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimeringsassistent',
    done: {
      title: 'Ditt nätverk är optimerat',
      hint: 'Det finns inget kvar att göra',
    },
    optimize: {
      title: 'Optimera ditt nätverk',
      hint: 'Det finns bättre anslutningsinställningar',
      button: 'Optimera',
    },
  },
  manual: {
    bootloader_update_title: 'Uppdatera enheternas basfirmware',
    resettable_title: 'Sök efter enheter som kan återställas',
    update_title: 'Sök efter enheter i uppdateringsläge',
  },
  input: {
    name_label: 'Nätverkets namn',
    location: {
      label: 'Plats',
      placeholder: 'Till exempel Hem',
    },
  },
  transmit: {
    count: 'Nätverkssändningar: {{transmitCount}}',
    interval: 'Nätverkets sändningsintervall: {{interval}}',
    button: 'Ställ in sändning',
  },
  relay: {
    count: 'Reläets omsändningar: {{relayCount}}',
    interval: 'Reläets omsändningsintervall: {{interval}}',
    button: 'Ställ in relä',
  },
  archive: {
    title: 'Arkivera',
  },
  unarchive: {
    title: 'Ta fram ur arkivet',
  },
};
