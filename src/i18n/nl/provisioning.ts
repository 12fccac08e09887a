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
};
