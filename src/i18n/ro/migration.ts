/**
 * Supplies the Romanian texts that lead a user through updating devices room by room. They explain
 * the changes to wall switches, EnOcean and furniture sensors, then cover choosing a room,
 * confirming presence there, progress and the tour afterwards. Counts are filled in by the caller:
 * 3 of 8 gives "Actualizate (3/8)". The stop label promises a halt after the current device,
 * whereas abort_alert warns that breaking off midway may leave the network unusable, so the two
 * wordings must stay distinct. The task entries describe a single device, and the error text there
 * also tells the user that a tap retries it.
 */
export default {
  title: 'Migrare',
  info: {
    title:
      'Dispozitivele tale au nevoie de o actualizare pentru această versiune a aplicației. După aceea poți folosi toate noutățile.',
    hint: 'În funcție de mărimea rețelei, poate dura ceva timp.',
    features: {
      look: 'Aspect mai plăcut și folosire mai ușoară',
      cloud: 'Linvo Cloud și Alexa',
      scheduling: 'Programe și alternare de culori',
      scenes: 'Scene cu dispozitive din toate camerele',
    },
  },
  wallswitch: {
    title: 'Întrerupătoarele de perete se schimbă',
    subtitle:
      'Până acum, aceeași apăsare aprindea și stingea un grup. După actualizare sunt două acțiuni separate: una aprinde grupul, cealaltă îl stinge.\nAșa, luminile fac mereu ce te aștepți.',
  },
  location: {
    title: 'Mergi în cameră',
    room: 'Camera: {{roomName}}',
    subtitle: 'Intră în această cameră, ca telefonul să aibă cea mai bună legătură cu dispozitivele ei.',
    confirm: 'Sunt aici',
  },
  room: {
    title: 'Alege o cameră',
    updated: 'Actualizare reușită',
    updated_count: 'Actualizate ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Încă neactualizat',
    progress: 'Se actualizează...',
    error: 'Actualizare nereușită. Atinge ca să încerci din nou.',
    low_battery: 'Baterie prea slabă',
  },
  loading: {
    title: 'Actualizare: {{roomName}}',
    all: 'Actualizează tot',
    stop: 'Oprește după acest dispozitiv',
    tasks: {
      prepare: 'Pregătirea actualizării',
      update: 'Actualizarea dispozitivului',
      migrate: 'Restabilirea configurației',
    },
    abort_alert: {
      title: 'Te rugăm să aștepți',
      description:
        'Dacă oprești acum, rețeaua ar putea deveni inutilizabilă. Așteaptă până se termină actualizarea și ține aplicația deschisă.',
    },
  },
  success: {
    title: 'Gata!',
    subtitle: 'Toate dispozitivele au fost actualizate. Camera: {{roomName}}',
    configuration: 'Configurația tuturor dispozitivelor a fost actualizată. Camera: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Bun venit în noua aplicație!\nRețeaua ta este actualizată. Uită-te puțin la ce este nou.',
      button: 'Vezi noutățile',
    },
    scenes: {
      title: 'Scene',
      description:
        'Scenele nu mai aparțin unui grup. Au acum o filă a lor și pot cuprinde dispozitive din toate camerele.',
    },
    home: {
      title: 'Acasă',
      description:
        'De pe pagina principală ajungi la camere și dispozitive. Marchează grupuri, scene și dispozitive ca favorite și le găsești acolo.',
    },
    schedules: {
      title: 'Programe',
      description: 'Lasă luminile să se aprindă și să se stingă singure, la orele alese de tine.',
    },
  },
  configuration: {
    title: 'Unele configurații se schimbă',
    description:
      'Ca să facă loc funcțiilor noi, cum sunt programele, un dispozitiv poate avea acum mai puține funcții în același timp. De aceea, EnOcean va fi oprit aici:',
    info: 'Ca să adaugi mai târziu un întrerupător EnOcean, folosește mai puține porturi.',
    device_subtitle: 'Limita de configurare este atinsă',
  },
  furniture_sensor: {
    title: 'Senzorii de mobilă se schimbă',
    description: 'Senzorul nu mai poate activa o scenă.\nAlege pentru el o presetare.',
  },
  help: {
    title: 'Ajutor',
    description:
      'Rămâi aproape de dispozitivul pe care îl actualizezi, verifică dacă este alimentat și deconectează de la rețea alte aplicații, cum ar fi Orvanta Linvo Mesh v1.',
    button_title: 'Află mai multe',
  },
};
