/**
 * Supplies the Czech wording for naming, tuning, archiving and forgetting a network. The forget
 * texts follow one dialog: a refusal when it is the phone's sole network, a question, then success
 * or an error saying that the network stays on the phone. The longer description names the network
 * through {{name}} and advises sharing it first. Counts stand after a colon, so the sentence stays
 * grammatical for 1, 2 or 5 without Czech plural forms. The interval texts add no unit, so
 * {{interval}} has to arrive with one. The leading space in suggestion_back separates it from a
 * preceding name, as in "Doma (síť)".
 */
export default {
  suggestions: 'Návrhy',
  new_title: 'Nová síť',
  suggestion_back: ' (síť)',
  forget_button: 'Zapomenout síť',
  forget: {
    only_one: 'Toto je jediná síť v tomto telefonu. Nejprve přidejte jinou.',
    title: 'Zapomenout síť?',
    description: 'Síť se odebere z tohoto telefonu.',
    success: 'Síť byla z tohoto telefonu odebrána',
    error: {
      title: 'Síť nebyla odebrána',
      description: 'Síť se nepodařilo načíst a v telefonu zůstává. Zkuste to prosím znovu.',
    },
    description_extended:
      'Když zapomenete síť „{{name}}“, zmizí z tohoto telefonu a její zařízení už z něj nebudete moct ovládat. Chcete-li si ji nechat, nejdřív ji nasdílejte.',
    button: {
      cancel: 'Zrušit',
      confirm: 'Zapomenout',
    },
  },
  firmware_section: {
    title: 'Verze firmwaru',
    some: {
      outdated: 'Některá zařízení potřebují aktualizaci',
      outdated_description: 'Aktualizujte je na verzi {{version}} a využijte všechny funkce',
    },
    all_updated: {
      title: 'Všechna zařízení jsou aktuální',
      description: 'Užijte si Orvanta Linvo Mesh verzi {{version}}',
    },
  },
  assistant: {
    section_title: 'Asistent optimalizace',
    done: {
      title: 'Vaše síť je optimalizovaná',
      hint: 'Už není co vylepšovat',
    },
    optimize: {
      title: 'Optimalizujte svou síť',
      hint: 'Je k dispozici lepší nastavení spojení',
      button: 'Optimalizovat',
    },
  },
  manual: {
    bootloader_update_title: 'Aktualizovat bootloader zařízení',
    resettable_title: 'Vyhledat zařízení, která lze resetovat',
    update_title: 'Vyhledat zařízení v režimu aktualizace',
  },
  input: {
    name_label: 'Název sítě',
    location: {
      label: 'Umístění',
      placeholder: 'Například Doma',
    },
  },
  transmit: {
    count: 'Počet přenosů v síti: {{transmitCount}}',
    interval: 'Interval přenosů v síti: {{interval}}',
    button: 'Nastavit přenosy v síti',
  },
  relay: {
    count: 'Počet opakovaných přenosů předávání: {{relayCount}}',
    interval: 'Interval opakovaných přenosů předávání: {{interval}}',
    button: 'Nastavit předávání',
  },
  archive: {
    title: 'Archivovat',
  },
  unarchive: {
    title: 'Obnovit z archivu',
  },
};
