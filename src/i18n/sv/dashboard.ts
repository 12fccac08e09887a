/**
 * Holds the Swedish text for the start page: favourites, the installation checklist and the cards
 * that ask for an action. Each checklist topic pairs a title with one line per outcome, and the
 * caller picks the outcome, since the object contains no logic. For rooms, none takes no number
 * while single and multiple both need count; they read alike because "rum" is the same in singular
 * and plural, so 1 gives "1 rum saknar enheter" and 3 gives "3 rum saknar enheter". Both forms
 * stay as separate keys for languages where they differ. The battery and unfinished-device cards
 * speak of one device without naming it.
 */
export default {
  room_title: 'Rum',
  empty_hint: 'Inga favoriter än.\nMarkera grupper, scener och enheter som favoriter för att samla dem här',
  finish_installation: 'Slutför installationen',
  room_title_all: 'Alla rum',
  unconfigured_gateway: {
    title: 'Konfigurera gateway',
    description: 'En gateway har lagts till i nätverket. Nätverkets ägare kan nu konfigurera den',
    button: 'Starta konfigurationen',
  },
  unlinked: {
    title: 'Länka Alexa-skill',
    description: 'Länka ditt Linvo Cloud-konto till Alexa för att styra dina enheter med rösten',
    button: 'Länka Alexa-skill',
  },
  checklist: {
    unfinished: {
      title: 'Slutför enheternas installation',
    },
    sensors: {
      title: 'Anslut sensorer',
      connected: 'Alla sensorer är anslutna',
      not_connected: 'Vissa sensorer är inte anslutna',
    },
    batteries: {
      title: 'Kontrollera batterier',
      good_condition: 'Alla batterier är okej',
      bad_condition: 'Vissa batterier behöver bytas',
      no_warning: 'Inga batterivarningar',
    },
    firmware: {
      title: 'Uppdatera firmware',
      updated: 'Alla enheter är uppdaterade',
      update_required: 'Vissa enheter behöver uppdateras',
    },
    rooms: {
      title: 'Lägg till enheter i rum',
      empty: {
        none: 'Alla rum har enheter',
        single: '{{count}} rum saknar enheter',
        multiple: '{{count}} rum saknar enheter',
      },
    },
  },
  unfinished_device: {
    title: 'Installationen är inte klar',
    description: 'En av dina enheter fungerar inte än, eftersom installationen avbröts.',
  },
  battery_infobox: {
    title: 'Byt batteri',
    description:
      'Batteriet i en av dina enheter är nästan slut.\nByt det så snart som möjligt så att allt fortsätter att fungera.',
    goto: 'Gå till enheten',
  },
  empty: {
    hint: 'Dina favoritgrupper, favoritscener och favoritenheter visas här.',
    button: 'Hantera favoriter',
  },
  migration: {
    title: 'Migreringen är inte klar',
    description: 'Alla enheter har inte migrerats än. Slutför migreringen för att använda allt som är nytt.',
    button: 'Fortsätt',
  },
};
