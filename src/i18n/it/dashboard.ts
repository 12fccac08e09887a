/**
 * Supplies the Italian texts of the start page: favourites, rooms, the installation checklist and
 * hints about unfinished work. Checklist topics pair a text for the finished state with one for
 * what is still open; batteries add a third for when there is no warning. Empty rooms are worded
 * by number: 0 takes none, which shows no figure, 1 takes single and reads "1 stanza senza
 * dispositivi", and 3 takes multiple and reads "3 stanze senza dispositivi". The singular text
 * also expects count, so the value has to be passed in both cases.
 */
export default {
  room_title: 'Stanze',
  empty_hint:
    'Ancora nessun preferito.\nSegna gruppi, scene e dispositivi come preferiti per raccoglierli qui',
  finish_installation: "Concludi l'installazione",
  room_title_all: 'Tutte le stanze',
  unconfigured_gateway: {
    title: 'Configura il gateway',
    description: 'È stato aggiunto un gateway alla rete. Ora il proprietario della rete può configurarlo',
    button: 'Avvia configurazione',
  },
  unlinked: {
    title: 'Collega skill Alexa',
    description: 'Collega il tuo account Linvo Cloud ad Alexa per controllare i dispositivi con la voce',
    button: 'Collega skill Alexa',
  },
  checklist: {
    unfinished: {
      title: 'Completa la configurazione dei dispositivi',
    },
    sensors: {
      title: 'Collega i sensori',
      connected: 'Tutti i sensori sono collegati',
      not_connected: 'Alcuni sensori non sono collegati',
    },
    batteries: {
      title: 'Controlla le batterie',
      good_condition: 'Tutte le batterie sono a posto',
      bad_condition: 'Alcune batterie vanno sostituite',
      no_warning: 'Nessun avviso sulle batterie',
    },
    firmware: {
      title: 'Aggiorna firmware',
      updated: 'Tutti i dispositivi sono aggiornati',
      update_required: 'Alcuni dispositivi richiedono un aggiornamento',
    },
    rooms: {
      title: 'Aggiungi dispositivi alle stanze',
      empty: {
        none: 'Tutte le stanze hanno dispositivi',
        single: '{{count}} stanza senza dispositivi',
        multiple: '{{count}} stanze senza dispositivi',
      },
    },
  },
  unfinished_device: {
    title: 'Configurazione non conclusa',
    description:
      'Uno dei tuoi dispositivi non funziona ancora, perché la sua configurazione è stata interrotta.',
  },
  battery_infobox: {
    title: 'Sostituisci la batteria',
    description:
      'La batteria di uno dei tuoi dispositivi è quasi scarica.\nSostituiscila al più presto, così tutto continua a funzionare.',
    goto: 'Vai al dispositivo',
  },
  empty: {
    hint: 'Qui appariranno i tuoi gruppi, scene e dispositivi preferiti.',
    button: 'Gestisci preferiti',
  },
  migration: {
    title: 'Migrazione non ancora conclusa',
    description:
      'Non tutti i dispositivi sono stati migrati. Concludi la migrazione per usare tutte le novità.',
    button: 'Continua',
  },
};
