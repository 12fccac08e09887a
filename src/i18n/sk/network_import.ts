/**
 * Slovak texts for bringing in a network by QR code or file, from download through import to the
 * choice between replacing and combining. In `replace_alert`, `missing` lists what only this phone
 * knows: combining keeps it, replacing loses it. `returning` is the reverse case, where replacing
 * brings back what was deleted here. `ending` applies to either choice. `clash` and `left` tell
 * the user to press "Zrušiť", a label this section does not define, so the button shown must carry
 * that word. `version.subtitle` is a template literal for its line breaks; `{{version}}` has no
 * dollar sign, so JavaScript leaves it to be filled later.
 */
export default {
  qr: {
    loading_title: 'Sťahovanie siete',
    success_description: 'Sieť je stiahnutá a pripravená na používanie',
    permissions: {
      title: 'Prístup k fotoaparátu',
      description: 'Aplikácia potrebuje fotoaparát, aby naskenovala QR kód siete.',
      description_extension: 'Kedykoľvek to môžete zmeniť v nastaveniach telefónu.',
    },
    scanner: {
      title: 'Naskenujte QR kód siete',
      invalid_url: 'Tento QR kód neobsahuje sieť. Skúste, prosím, iný.',
    },
    error: {
      download: {
        title: 'Stiahnutie zlyhalo',
        subtitle: 'Sieť sa nepodarilo stiahnuť. Skontrolujte internetové pripojenie a skúste to znova.',
      },
      import: {
        title: 'Import zlyhal',
        subtitle: 'Sieť sa neimportovala. Skontrolujte súbor alebo QR kód a skúste to znova.',
      },
    },
    abort_alert: {
      title: 'Počkajte, prosím',
      description:
        'Ak teraz skončíte, sieť môže prestať fungovať. Počkajte, kým sa import dokončí, a nechajte aplikáciu otvorenú.',
    },
  },
  incompatible_alert: {
    title: 'Nepodporovaná sieť',
    description:
      'Táto sieť vznikla v novšej verzii aplikácie. Ak ju chcete používať, aktualizujte aplikáciu.',
    button: {
      update: 'Aktualizovať aplikáciu',
      cancel: 'Zrušiť',
    },
  },
  import: {
    loading_title: 'Import siete',
    unlock_description: 'Aplikácia je zamknutá. Ak chcete sieť importovať, zadajte PIN.',
    success_description: 'Sieť je importovaná a pripravená na používanie',
    left_out:
      'Časť sa nepodarilo prečítať a chýba. Zariadenia z tohto zoznamu musíte pred novým pridaním resetovať:',
  },
  replace_alert: {
    title: 'Nahradiť sieť?',
    description:
      'Túto sieť už v telefóne máte. Ak ju nahradíte, prídete o všetky zmeny, ktoré ste v tomto telefóne urobili.',
    missing:
      'Túto sieť už v telefóne máte a iba váš telefón pozná: {{names}}.\nAk obe zlúčite, zostane to zachované a všetko ostatné bude ako v novej sieti. Ak sieť nahradíte, prídete o to a zariadenia z tohto zoznamu budete musieť pred novým pridaním resetovať.',
    returning:
      'Vo vašom telefóne vymazané, ale v novej sieti stále je: {{names}}.\nAk sieť nahradíte, vráti sa to. Ak obe zlúčite, zostane to vymazané.',
    ending: 'V každom prípade zmizne, lebo to potrebuje scénu, ktorá bola v novej sieti vymazaná: {{names}}.',
    clash:
      '{{here}} a {{there}} majú rovnakú adresu a vždy by reagovali spolu. Zvoľte Zrušiť, vymažte v tomto telefóne {{here}} a potom súbor otvorte znova.',
    left: 'Podľa novej siete boli tieto zariadenia vymazané alebo znova pridané: {{names}}.\nAk to nie je pravda, zvoľte Zrušiť, inak ich váš telefón už nebude môcť ovládať.',
    replace: 'Nahradiť',
    combine: 'Zlúčiť',
  },
  error: {
    stranger: {
      title: 'Toto je iná sieť',
      subtitle:
        'Vydáva sa za {{name}}, ale jej kľúče k vašim zariadeniam nepatria. {{name}} zostáva bez zmeny.',
    },
    version: {
      title: 'Nepodporovaná verzia',
      subtitle: `Táto sieť vznikla v novšej verzii aplikácie. Aktualizujte aplikáciu a potom sieť importujte znova.

Verzia siete: {{version}}
Najvyššia podporovaná verzia: {{maxSupportedVersion}}`,
    },
  },
};
