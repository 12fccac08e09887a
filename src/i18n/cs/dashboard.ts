/**
 * Contains the Czech texts of the start page: favourites and rooms, prompts for unfinished setup,
 * and an installation checklist. Checklist topics pair a title with wording for the good and the
 * bad outcome, so a caller picks one by state. For rooms without devices, none means that no room
 * is empty, single covers one, and multiple puts the number after a colon: 3 gives "Místnosti bez
 * zařízení: 3". That phrasing avoids the Czech noun changing form between 2–4 and 5 or more, so
 * rewording it with the number in front of the noun would need further plural cases.
 */
export default {
  room_title: 'Místnosti',
  empty_hint:
    'Zatím nemáte nic oblíbeného.\nOznačte si skupiny, scény a zařízení jako oblíbené a najdete je tady',
  finish_installation: 'Dokončit instalaci',
  room_title_all: 'Všechny místnosti',
  unconfigured_gateway: {
    title: 'Nastavte bránu',
    description: 'Do sítě byla přidána brána. Její nastavení může dokončit majitel sítě',
    button: 'Začít s nastavením',
  },
  unlinked: {
    title: 'Propojte Alexa Skill',
    description: 'Propojte svůj účet Linvo Cloud s Alexou a ovládejte zařízení hlasem',
    button: 'Propojit Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Dokončete nastavení zařízení',
    },
    sensors: {
      title: 'Připojte senzory',
      connected: 'Všechny senzory jsou připojené',
      not_connected: 'Některé senzory nejsou připojené',
    },
    batteries: {
      title: 'Zkontrolujte baterie',
      good_condition: 'Všechny baterie jsou v pořádku',
      bad_condition: 'Některé baterie je třeba vyměnit',
      no_warning: 'Žádná upozornění na baterie',
    },
    firmware: {
      title: 'Aktualizujte firmware',
      updated: 'Všechna zařízení jsou aktuální',
      update_required: 'Některá zařízení potřebují aktualizaci',
    },
    rooms: {
      title: 'Přidejte zařízení do místností',
      empty: {
        none: 'Zařízení byla přiřazena do všech místností',
        single: '{{count}} místnost nemá přiřazeno zařízení',
        multiple: 'Místnosti bez zařízení: {{count}}',
      },
    },
  },
  unfinished_device: {
    title: 'Nastavení není dokončené',
    description: 'Jedno z vašich zařízení ještě nefunguje, protože se jeho nastavení přerušilo.',
  },
  battery_infobox: {
    title: 'Vyměňte baterii',
    description: 'Jednomu z vašich zařízení dochází baterie.\nVyměňte ji co nejdřív, aby vše dál fungovalo.',
    goto: 'Přejít na zařízení',
  },
  empty: {
    hint: 'Tady najdete své oblíbené skupiny, scény a zařízení.',
    button: 'Spravovat oblíbené',
  },
  migration: {
    title: 'Migrace ještě není dokončená',
    description: 'Některá zařízení ještě neprošla migrací. Dokončete ji a využijte všechny nové funkce.',
    button: 'Pokračovat',
  },
};
