export default {
  title: 'Actualizare dispozitiv',
  search: 'Se caută dispozitivul',
  successful: 'Actualizare reușită',
  failure: 'Actualizare nereușită',
  location: 'Mergi la dispozitiv',
  time: 'Așteaptă actualizarea',
  procedure_overview: 'Cum funcționează',
  search_hint: 'Așteaptă până se conectează',
  successful_hint: 'Bucură-te de dispozitivul actualizat!',
  failure_hint: 'Dispozitivul nu a fost actualizat. Te rugăm să încerci din nou.',
  toast_progress: 'Se actualizează...',
  location_hint: 'Dispozitivul tău este aici: ',
  time_hint:
    'Durează cam două minute. Între timp, dispozitivul se poate stinge și aprinde și nu reacționează. Ține aplicația deschisă.',
  news: {
    title: 'Noutăți',
    hint: 'Versiunea {{to}} înlocuiește versiunea {{from}} și face dispozitivul mai fiabil. Setările lui rămân la fel.',
  },
  prepare: {
    title: 'Pregătirea dispozitivului',
    hint: 'Dispozitivul intră singur în modul de actualizare',
  },
  found: {
    title: 'Dispozitiv găsit',
    hint: 'Te rugăm să rămâi aproape de dispozitiv',
    unknown_name: 'Dispozitiv necunoscut',
  },
  execute: {
    title: 'Actualizare firmware',
    bootloader: 'Actualizare firmware de bază',
    hint: 'Așteaptă până se actualizează firmware-ul',
    bootloader_hint: 'Așteaptă până se actualizează firmware-ul de bază',
  },
  placeholder: {
    title: 'Niciun dispozitiv găsit',
    description: 'Nu există dispozitive în apropiere.',
  },
  complete_multiple: {
    room: 'Gata!',
    button: 'Gata',
    room_hint: 'Totul este actualizat: {{room}}',
    battery: {
      devices: 'Dispozitive cu baterie',
      devices_hint: 'Actualizate: {{done}} din {{total}}',
    },
    power: {
      devices: 'Dispozitive alimentate permanent',
    },
  },
  fast: {
    successful: 'Deja actualizat',
    successful_hint: 'Dispozitivul are cel mai nou firmware',
  },
  restore: {
    config: 'Restabilirea configurației',
    config_hint: 'Dispozitivul își primește înapoi configurația',
  },
  migrate: {
    config: 'Actualizarea configurației',
    config_hint: 'Configurația se adaptează la noul firmware',
  },
  total: {
    title: 'Pasul actual',
    progress: 'Progres total: {{percent}}',
    label: 'Dispozitive actualizate: {{done}} din {{total}}',
    update: {
      prepare_step: 'Pregătirea dispozitivului',
      bootloader_step: 'Actualizare firmware de bază',
      firmware_step: 'Actualizare firmware',
    },
  },
  battery_label: {
    title: 'Dispozitive cu baterie',
    description:
      'Nu lăsa dispozitivul să adoarmă: ține apăsat unul dintre butoane până se termină actualizarea.',
  },
  button: {
    start: 'Începe actualizarea',
  },
  provisioning: {
    title: 'Este nevoie de o actualizare',
    subtitle: 'Actualizează dispozitivul acum, ca să funcționeze bine și sigur în rețeaua ta.',
    button: 'Actualizează dispozitivul',
  },
  settings: {
    title: 'Dispozitive în modul de actualizare',
  },
  loading: {
    title: 'Se actualizează dispozitivul',
    step1: 'Conectare la dispozitiv',
    step2: 'Actualizarea dispozitivului',
    step3: 'Verificarea actualizării',
  },
  success: {
    title: 'Actualizare încheiată!',
    description: 'Dispozitivul a fost actualizat',
  },
};
