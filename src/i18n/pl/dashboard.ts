/**
 * Provides the Polish texts for the start page: favourites, room titles, notices about unfinished
 * work and an installation checklist. Most checklist items pair a title with texts for the done
 * and the open state. For rooms, none means that no room is empty, so it is the good result: a
 * count of 0 belongs to it, 1 gives '1 pomieszczenie nie ma urządzeń' and 4 gives 'Pomieszczenia
 * bez urządzeń: 4'. Putting the number last in the plural avoids the Polish noun changing its form
 * between, say, 2 and 5. The gateway notice addresses the network owner, who has to finish that
 * setup.
 */
export default {
  room_title: 'Pomieszczenia',
  empty_hint:
    'Nie masz jeszcze ulubionych.\nOznacz grupy, sceny i urządzenia jako ulubione, a znajdziesz je tutaj',
  finish_installation: 'Zakończ instalację',
  room_title_all: 'Wszystkie pomieszczenia',
  unconfigured_gateway: {
    title: 'Skonfiguruj bramkę',
    description: 'Do sieci dodano bramkę. Właściciel sieci może ją teraz skonfigurować',
    button: 'Rozpocznij konfigurację',
  },
  unlinked: {
    title: 'Połącz Alexa Skill',
    description: 'Połącz konto Linvo Cloud z Alexą i steruj urządzeniami za pomocą głosu',
    button: 'Połącz Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Dokończ konfigurację urządzeń',
    },
    sensors: {
      title: 'Połącz czujniki',
      connected: 'Wszystkie czujniki są połączone',
      not_connected: 'Niektóre czujniki nie są połączone',
    },
    batteries: {
      title: 'Sprawdź baterie',
      good_condition: 'Wszystkie baterie są w porządku',
      bad_condition: 'Niektóre baterie trzeba wymienić',
      no_warning: 'Brak ostrzeżeń o bateriach',
    },
    firmware: {
      title: 'Zaktualizuj oprogramowanie',
      updated: 'Wszystkie urządzenia są aktualne',
      update_required: 'Niektóre urządzenia wymagają aktualizacji',
    },
    rooms: {
      title: 'Dodaj urządzenia do pomieszczeń',
      empty: {
        none: 'W każdym pomieszczeniu jest jakieś urządzenie',
        single: '{{count}} pomieszczenie nie ma urządzeń',
        multiple: 'Pomieszczenia bez urządzeń: {{count}}',
      },
    },
  },
  unfinished_device: {
    title: 'Konfiguracja nieukończona',
    description: 'Jedno z twoich urządzeń jeszcze nie działa, bo jego konfiguracja została przerwana.',
  },
  battery_infobox: {
    title: 'Wymień baterię',
    description:
      'W jednym z twoich urządzeń kończy się bateria.\nWymień ją jak najszybciej, aby wszystko nadal działało.',
    goto: 'Przejdź do urządzenia',
  },
  empty: {
    hint: 'Tutaj znajdziesz swoje ulubione grupy, sceny i urządzenia.',
    button: 'Zarządzaj ulubionymi',
  },
  migration: {
    title: 'Migracja nie jest jeszcze ukończona',
    description:
      'Nie wszystkie urządzenia zostały przeniesione. Dokończ migrację, aby korzystać z wszystkich nowości.',
    button: 'Kontynuuj',
  },
};
