export default {
  qr: {
    loading_title: 'Downloader netværk',
    success_description: 'Dit netværk er downloadet og klar til brug',
    permissions: {
      title: 'Adgang til kamera',
      description: 'Appen skal bruge kameraet til at scanne et netværks QR-kode.',
      description_extension: 'Du kan altid ændre det i telefonens indstillinger.',
    },
    scanner: {
      title: 'Scan netværkets QR-kode',
      invalid_url: 'QR-koden indeholder ikke et netværk. Prøv en anden.',
    },
    error: {
      download: {
        title: 'Download mislykkedes',
        subtitle: 'Netværket kunne ikke downloades. Kontroller din internetforbindelse, og prøv igen.',
      },
      import: {
        title: 'Import mislykkedes',
        subtitle: 'Netværket blev ikke importeret. Kontroller filen eller QR-koden, og prøv igen.',
      },
    },
    abort_alert: {
      title: 'Vent',
      description:
        'Hvis du stopper nu, kan netværket blive ubrugeligt. Vent, indtil importen er færdig, og hold appen åben.',
    },
  },
  incompatible_alert: {
    title: 'Netværket understøttes ikke',
    description: 'Netværket er lavet med en nyere version af appen. Opdater appen for at bruge det.',
    button: {
      update: 'Opdater app',
      cancel: 'Annuller',
    },
  },
  import: {
    loading_title: 'Importerer netværk',
    unlock_description: 'Appen er låst. Indtast din PIN-kode for at importere netværket.',
    success_description: 'Dit netværk er importeret og klar til brug',
    left_out:
      'Noget af det kunne ikke læses og mangler. Enheder på denne liste skal nulstilles, før du kan tilføje dem igen:',
  },
  replace_alert: {
    title: 'Erstat netværket?',
    description:
      'Netværket er allerede på din telefon. Hvis du erstatter det, mister du alle ændringer, du har lavet på denne telefon.',
    missing:
      'Netværket er allerede på din telefon, og kun din telefon kender: {{names}}.\nHvis du kombinerer begge, bevares dette, og alt andet bliver som i det nye netværk. Hvis du erstatter netværket, går dette tabt, og enheder på denne liste skal nulstilles, før du kan tilføje dem igen.',
    returning:
      'Slettet på din telefon, men stadig i det nye netværk: {{names}}.\nHvis du erstatter netværket, kommer det tilbage. Hvis du kombinerer begge, forbliver det slettet.',
    ending:
      'Går tabt under alle omstændigheder, fordi det kræver et scenarie, der er slettet i det nye netværk: {{names}}.',
    clash:
      '{{here}} og {{there}} har samme adresse og ville altid reagere sammen. Vælg Annuller, slet {{here}} på denne telefon, og åbn så filen igen.',
    left: 'Ifølge det nye netværk er disse enheder blevet slettet eller tilføjet igen: {{names}}.\nHvis det ikke passer, skal du vælge Annuller. Ellers kan din telefon ikke længere styre dem.',
    replace: 'Erstat',
    combine: 'Kombiner',
  },
  error: {
    stranger: {
      title: 'Dette er et andet netværk',
      subtitle:
        'Det giver sig ud for at være {{name}}, men dets nøgler passer ikke til dine enheder. {{name}} forbliver, som det er.',
    },
    version: {
      title: 'Versionen understøttes ikke',
      subtitle: `Netværket er lavet med en nyere version af appen. Opdater appen, og importer så netværket igen.

Netværkets version: {{version}}
Højeste understøttede version: {{maxSupportedVersion}}`,
    },
  },
};
