export default {
  title: 'Apparaat toevoegen',
  error_retry_button: 'Opnieuw proberen',
  connection_error: {
    title: 'Verbindingsfout',
    instructions: `Controleer het volgende:
- Is je telefoon dicht bij het apparaat? Houd hem stil.
- Heeft het apparaat stroom?
- Werkt het op batterijen? Druk op een van de knoppen om het wakker te maken.
- Knippert de led regelmatig?`,
  },
  configuration_error: {
    title: 'Configuratiefout',
    instructions:
      'Het instellen kon niet worden voltooid. Probeer het opnieuw. Helpt dat niet? Reset dan het apparaat.',
    unconfigured:
      'Het instellen van dit apparaat is niet voltooid. Probeer het opnieuw of verwijder het apparaat.',
  },
  v3: {
    naming: {
      placeholder: 'Naam voor {{deviceDefaultName}}',
      unique_warning_label: 'Er is al een apparaat met deze naam',
    },
    room: {
      title: 'Kamer kiezen',
      button: 'Aan netwerk toevoegen',
    },
  },
  device: {
    notification_complete: 'Apparaat toegevoegd',
  },
  loading: {
    step_1: 'Verbinden met het apparaat',
    step_2: 'Apparaatgegevens ontvangen',
    step_3: 'Apparaat configureren',
    abort_alert: {
      title: 'Even geduld',
      description:
        'Als je nu stopt, kan het apparaat onbruikbaar worden. Wacht tot dit klaar is en houd de app open.',
    },
  },
  provisioning_error: {
    title: 'Apparaat niet toegevoegd',
    instructions:
      'Het apparaat kon niet aan je netwerk worden toegevoegd. Houd je telefoon er dichtbij en probeer het opnieuw. Helpt dat niet? Reset dan het apparaat.',
  },
  returning: {
    title: 'Is dit jouw apparaat?',
    description:
      '{{deviceName}} lijkt terug te zijn, maar met een nieuwe identiteit. Antwoord alleen ja als niemand anders in de buurt nu een apparaat instelt: het krijgt de sleutels van je netwerk. Je antwoord geldt voor alle apparaten die nu terugkomen.',
    own: 'Ja, het is van mij',
    foreign: 'Nee',
    waiting: 'Wacht op je antwoord',
    waiting_hint: 'Het apparaat is misschien terug. Zeg of het van jou is, zodat de app verder kan gaan.',
  },
};
