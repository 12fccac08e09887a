/**
 * Supplies the Romanian texts for adding a device: naming it, choosing a room, three loading steps
 * and the failures. Connection, configuration and adding errors have separate advice, since only
 * the last two suggest a reset. The connection checklist is a template literal, so its line breaks
 * are shown and indenting its lines would add visible spaces. The returning texts ask whether a
 * reappearing device is the user's own; a yes hands it the network keys and holds for every device
 * returning at that time, so this warning must stay with the question.
 */
export default {
  title: 'Adăugare dispozitiv',
  error_retry_button: 'Încearcă din nou',
  connection_error: {
    title: 'Eroare de conexiune',
    instructions: `Te rugăm să verifici:
- Telefonul este aproape de dispozitiv? Ține-l nemișcat.
- Dispozitivul este alimentat?
- Merge cu baterie? Apasă orice buton al lui ca să îl trezești.
- LED-ul lui clipește regulat?`,
  },
  configuration_error: {
    title: 'Eroare de configurare',
    instructions:
      'Configurarea nu a putut fi terminată. Te rugăm să încerci din nou. Dacă nu ajută, resetează dispozitivul.',
    unconfigured:
      'Configurarea acestui dispozitiv nu a fost terminată. Încearcă din nou sau șterge dispozitivul.',
  },
  v3: {
    naming: {
      placeholder: 'Nume: {{deviceDefaultName}}',
      unique_warning_label: 'Există deja un dispozitiv cu acest nume',
    },
    room: {
      title: 'Alege o cameră',
      button: 'Adaugă în rețea',
    },
  },
  device: {
    notification_complete: 'Dispozitiv adăugat',
  },
  loading: {
    step_1: 'Conectare la dispozitiv',
    step_2: 'Citirea informațiilor',
    step_3: 'Configurarea dispozitivului',
    abort_alert: {
      title: 'Te rugăm să aștepți',
      description:
        'Dacă oprești acum, dispozitivul ar putea deveni inutilizabil. Așteaptă până se termină și ține aplicația deschisă.',
    },
  },
  provisioning_error: {
    title: 'Dispozitivul nu a fost adăugat',
    instructions:
      'Dispozitivul nu a putut fi adăugat în rețea. Ține telefonul aproape de el și încearcă din nou. Dacă nu ajută, resetează dispozitivul.',
  },
  returning: {
    title: 'Este dispozitivul tău?',
    description:
      'Se pare că {{deviceName}} a revenit, dar cu o identitate nouă. Răspunde „da” doar dacă nimeni altcineva din apropiere nu configurează acum un dispozitiv: va primi cheile rețelei tale. Răspunsul este valabil pentru toate dispozitivele care revin acum.',
    own: 'Da, este al meu',
    foreign: 'Nu',
    waiting: 'Așteaptă răspunsul tău',
    waiting_hint: 'Poate că dispozitivul a revenit. Spune dacă este al tău, ca aplicația să poată continua.',
  },
};
