/**
 * Supplies the Romanian texts for the start page: favourites, rooms, an installation checklist and
 * hint boxes for unfinished work. Checklist items pair a title with one message per outcome, so
 * the state picks the key. For rooms, "none" means that no room is empty and reads "Toate camerele
 * au dispozitive". A count of 1 with "single" gives "1 cameră nu are dispozitive", and 3 with
 * "multiple" gives "Camere fără dispozitive: 3". Putting the number after the colon avoids a
 * grammar problem, because Romanian inserts "de" between a number such as 20 and its noun.
 */
export default {
  room_title: 'Camere',
  empty_hint: 'Încă nu ai favorite.\nMarchează grupuri, scene și dispozitive ca favorite și le găsești aici',
  finish_installation: 'Finalizează instalarea',
  room_title_all: 'Toate camerele',
  unconfigured_gateway: {
    title: 'Configurează gateway-ul',
    description: 'În rețea a fost adăugat un gateway. Proprietarul rețelei îl poate configura',
    button: 'Începe configurarea',
  },
  unlinked: {
    title: 'Leagă Alexa Skill',
    description: 'Leagă contul Linvo Cloud de Alexa ca să îți controlezi dispozitivele prin comenzi vocale',
    button: 'Leagă Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Termină configurarea dispozitivelor',
    },
    sensors: {
      title: 'Conectează senzorii',
      connected: 'Toți senzorii sunt conectați',
      not_connected: 'Unii senzori nu sunt conectați',
    },
    batteries: {
      title: 'Verifică bateriile',
      good_condition: 'Toate bateriile sunt în regulă',
      bad_condition: 'Unele baterii trebuie înlocuite',
      no_warning: 'Nicio avertizare de baterie',
    },
    firmware: {
      title: 'Actualizează firmware-ul',
      updated: 'Toate dispozitivele sunt actualizate',
      update_required: 'Unele dispozitive au nevoie de actualizare',
    },
    rooms: {
      title: 'Adaugă dispozitive în camere',
      empty: {
        none: 'Toate camerele au dispozitive',
        single: '{{count}} cameră nu are dispozitive',
        multiple: 'Camere fără dispozitive: {{count}}',
      },
    },
  },
  unfinished_device: {
    title: 'Configurare neterminată',
    description:
      'Unul dintre dispozitivele tale nu funcționează încă, pentru că i-a fost întreruptă configurarea.',
  },
  battery_infobox: {
    title: 'Înlocuiește bateria',
    description:
      'Bateria unuia dintre dispozitivele tale este aproape goală.\nÎnlocuiește-o cât mai curând, ca totul să funcționeze în continuare.',
    goto: 'Mergi la dispozitiv',
  },
  empty: {
    hint: 'Aici găsești grupurile, scenele și dispozitivele tale favorite.',
    button: 'Gestionează favoritele',
  },
  migration: {
    title: 'Migrarea nu este încă finalizată',
    description:
      'Nu toate dispozitivele au fost migrate. Finalizează migrarea ca să folosești toate noutățile.',
    button: 'Continuă',
  },
};
