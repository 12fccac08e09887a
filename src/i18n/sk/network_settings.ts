/**
 * Slovak texts for one network's settings: naming, forgetting, firmware state, optimization and
 * message repetition. `suggestion_back` begins with a space so that it can directly follow a name,
 * as in "Doma" giving "Doma (sieť)"; trimming it would join the words.
 * `forget.description_extended` names the network and warns that control of its devices is lost
 * from this phone, whereas `forget.error` says the network stays. The `transmit` and `relay`
 * intervals print no unit, so one appears only if the value passed in contains it. Both firmware
 * descriptions take `{{version}}`, one as the target and one as the version in use.
 */
export default {
  suggestions: 'Návrhy',
  new_title: 'Nová sieť',
  suggestion_back: ' (sieť)',
  forget_button: 'Zabudnúť sieť',
  forget: {
    only_one: 'Toto je jediná sieť v tomto telefóne. Najprv pridajte inú.',
    title: 'Zabudnúť sieť?',
    description: 'Sieť sa odoberie z tohto telefónu.',
    success: 'Sieť je z tohto telefónu odobratá',
    error: {
      title: 'Sieť sa neodobrala',
      description: 'Sieť sa nepodarilo načítať a v telefóne zostáva. Skúste to, prosím, znova.',
    },
    description_extended:
      'Ak zabudnete sieť „{{name}}“, zmizne z tohto telefónu a jej zariadenia z neho už nebudete môcť ovládať. Ak si ju chcete nechať, najprv ju zdieľajte.',
    button: {
      cancel: 'Zrušiť',
      confirm: 'Zabudnúť',
    },
  },
  firmware_section: {
    title: 'Verzia firmvéru',
    some: {
      outdated: 'Niektoré zariadenia potrebujú aktualizáciu',
      outdated_description: 'Aktualizujte ich na verziu {{version}} a využívajte všetky funkcie',
    },
    all_updated: {
      title: 'Všetky zariadenia sú aktuálne',
      description: 'Používate Orvanta Linvo Mesh verzie {{version}}',
    },
  },
  assistant: {
    section_title: 'Asistent optimalizácie',
    done: {
      title: 'Vaša sieť je optimalizovaná',
      hint: 'Už niet čo vylepšovať',
    },
    optimize: {
      title: 'Optimalizujte svoju sieť',
      hint: 'K dispozícii sú lepšie nastavenia spojenia',
      button: 'Optimalizovať',
    },
  },
  manual: {
    bootloader_update_title: 'Aktualizovať základný firmvér zariadení',
    resettable_title: 'Vyhľadať zariadenia, ktoré možno resetovať',
    update_title: 'Vyhľadať zariadenia v režime aktualizácie',
  },
  input: {
    name_label: 'Názov siete',
    location: {
      label: 'Miesto',
      placeholder: 'Napríklad Doma',
    },
  },
  transmit: {
    count: 'Počet prenosov v sieti: {{transmitCount}}',
    interval: 'Interval prenosov v sieti: {{interval}}',
    button: 'Nastaviť prenosy v sieti',
  },
  relay: {
    count: 'Počet opakovaných preposlaní: {{relayCount}}',
    interval: 'Interval opakovaných preposlaní: {{interval}}',
    button: 'Nastaviť preposielanie',
  },
  archive: {
    title: 'Archivovať',
  },
  unarchive: {
    title: 'Obnoviť z archívu',
  },
};
