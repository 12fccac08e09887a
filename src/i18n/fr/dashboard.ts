/**
 * Supplies the French texts for the start page: favourites, rooms, setup prompts and a checklist
 * of remaining installation work. The checklist blocks for sensors, batteries, firmware and rooms
 * pair a title with texts for the possible outcomes, and one outcome applies at a time. Line
 * breaks written as \n split a hint into a statement and the advice that follows it.
 */
export default {
  room_title: 'Pièces',
  empty_hint:
    'Pas encore de favoris.\nMarquez des groupes, des scènes et des appareils comme favoris pour les réunir ici',
  finish_installation: "Terminer l'installation",
  room_title_all: 'Toutes les pièces',
  unconfigured_gateway: {
    title: 'Configurer la passerelle',
    description:
      'Une passerelle a été ajoutée au réseau. Le propriétaire du réseau peut maintenant la configurer',
    button: 'Commencer la configuration',
  },
  unlinked: {
    title: 'Associer la skill Alexa',
    description: 'Associez votre compte Linvo Cloud à Alexa pour commander vos appareils à la voix',
    button: 'Associer la skill Alexa',
  },
  checklist: {
    unfinished: {
      title: 'Terminer la configuration des appareils',
    },
    sensors: {
      title: 'Connecter les capteurs',
      connected: 'Tous les capteurs sont connectés',
      not_connected: 'Certains capteurs ne sont pas connectés',
    },
    batteries: {
      title: 'Vérifier les piles',
      good_condition: 'Toutes les piles sont en bon état',
      bad_condition: 'Certaines piles sont à remplacer',
      no_warning: 'Aucune alerte de pile',
    },
    firmware: {
      title: 'Mettre à jour le firmware',
      updated: 'Tous les appareils sont à jour',
      update_required: "Certains appareils ont besoin d'une mise à jour",
    },
    rooms: {
      title: 'Répartir les appareils dans les pièces',
      empty: {
        none: 'Toutes les pièces ont des appareils',
        single: "{{count}} pièce n'a aucun appareil",
        multiple: "{{count}} pièces n'ont aucun appareil",
      },
    },
  },
  unfinished_device: {
    title: 'Configuration inachevée',
    description: "L'un de vos appareils ne fonctionne pas encore, car sa configuration a été interrompue.",
  },
  battery_infobox: {
    title: 'Remplacer la pile',
    description:
      "La pile de l'un de vos appareils est presque vide.\nRemplacez-la dès que possible pour que tout continue à fonctionner.",
    goto: "Voir l'appareil",
  },
  empty: {
    hint: 'Vos groupes, scènes et appareils favoris apparaîtront ici.',
    button: 'Gérer les favoris',
  },
  migration: {
    title: 'Migration inachevée',
    description:
      "Tous les appareils n'ont pas encore migré. Terminez la migration pour profiter de toutes les nouveautés.",
    button: 'Continuer',
  },
};
