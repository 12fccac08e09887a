export default {
  qr: {
    loading_title: 'Laster ned nettverket',
    success_description: 'Nettverket ditt er lastet ned og klart til bruk',
    permissions: {
      title: 'Tilgang til kameraet',
      description: 'Appen trenger kameraet for å skanne QR-koden til et nettverk.',
      description_extension: 'Du kan endre dette når som helst i innstillingene på telefonen.',
    },
    scanner: {
      title: 'Skann QR-koden til nettverket',
      invalid_url: 'Denne QR-koden inneholder ikke et nettverk. Prøv en annen.',
    },
    error: {
      download: {
        title: 'Nedlastingen mislyktes',
        subtitle: 'Nettverket kunne ikke lastes ned. Sjekk internettforbindelsen, og prøv igjen.',
      },
      import: {
        title: 'Importen mislyktes',
        subtitle: 'Nettverket ble ikke importert. Sjekk filen eller QR-koden, og prøv igjen.',
      },
    },
    abort_alert: {
      title: 'Vennligst vent',
      description:
        'Hvis du stopper nå, kan nettverket bli ubrukelig. Vent til importen er ferdig, og hold appen åpen.',
    },
  },
  incompatible_alert: {
    title: 'Nettverket støttes ikke',
    description: 'Dette nettverket er laget med en nyere versjon av appen. Oppdater appen for å bruke det.',
    button: {
      update: 'Oppdater appen',
      cancel: 'Avbryt',
    },
  },
  import: {
    loading_title: 'Importerer nettverket',
    unlock_description: 'Appen er låst. Skriv inn PIN-koden for å importere nettverket.',
    success_description: 'Nettverket ditt er importert og klart til bruk',
    left_out:
      'Noe av det kunne ikke leses og mangler. Enheter på denne listen må tilbakestilles før du kan legge dem til igjen:',
  },
  replace_alert: {
    title: 'Erstatte nettverket?',
    description:
      'Dette nettverket er allerede på telefonen din. Hvis du erstatter det, går alle endringer du har gjort på denne telefonen, tapt.',
    missing:
      'Dette nettverket er allerede på telefonen din, og bare din telefon kjenner til: {{names}}.\nHvis du kombinerer begge, beholdes dette, og alt annet blir som i det nye nettverket. Hvis du erstatter nettverket, går dette tapt, og enheter på denne listen må tilbakestilles før du kan legge dem til igjen.',
    returning:
      'Slettet på telefonen din, men fortsatt i det nye nettverket: {{names}}.\nHvis du erstatter nettverket, kommer det tilbake. Hvis du kombinerer begge, forblir det slettet.',
    ending: 'Går tapt uansett, fordi det trenger en scene som er slettet i det nye nettverket: {{names}}.',
    clash:
      '{{here}} og {{there}} har samme adresse og ville alltid reagert sammen. Velg Avbryt, slett {{here}} på denne telefonen, og åpne filen på nytt.',
    left: 'Ifølge det nye nettverket er disse enhetene slettet eller lagt til på nytt: {{names}}.\nHvis det ikke stemmer, velger du Avbryt. Ellers kan ikke telefonen din styre dem lenger.',
    replace: 'Erstatt',
    combine: 'Kombiner',
  },
  error: {
    stranger: {
      title: 'Dette er et annet nettverk',
      subtitle:
        'Det utgir seg for å være {{name}}, men nøklene passer ikke til enhetene dine. {{name}} forblir som det er.',
    },
    version: {
      title: 'Versjonen støttes ikke',
      subtitle: `Dette nettverket er laget med en nyere versjon av appen. Oppdater appen, og importer nettverket på nytt.

Nettverkets versjon: {{version}}
Høyeste støttede versjon: {{maxSupportedVersion}}`,
    },
  },
};
