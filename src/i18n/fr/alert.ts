/**
 * Holds the French warnings and prompts for connection, Bluetooth, location, firmware and
 * large-group problems. Some texts are fragments to be joined: connecting followed by
 * connecting_default reads "Connexion à votre réseau", so neither can be reworded alone. The two
 * large-group warnings share a title but give different advice, and remote_description quotes the
 * option « Commutation fixe », which has to match remote.behaviour.alternate.title in
 * device_settings.ts.
 */
export default {
  missmatch: 'La base de données interne ne correspond pas',
  dismiss: 'Ignorer',
  cancel: 'Annuler',
  control_large: {
    group: {
      default: 'Attention : grand groupe',
      description:
        'Les grands groupes réagissent mieux quand vous utilisez des commandes séparées pour allumer et éteindre le groupe.',
      remote: 'Attention : grand groupe',
      remote_description: "Les grands groupes réagissent mieux avec l'option « Commutation fixe ».",
    },
  },
  outdated_fw: {
    title: 'Mise à jour du firmware disponible',
    button: 'Mettre à jour',
  },
  network: {
    title: 'Pas de connexion au réseau !',
    reconnect: 'Reconnecter',
    searching: 'Recherche...',
    connecting: 'Connexion à',
    resetting: 'Réinitialisation :',
    connecting_default: 'votre réseau',
  },
  ble: {
    title: 'Bluetooth désactivé',
    settings: 'Activer',
  },
  location: {
    title: 'Localisation désactivée',
    settings: 'Activer',
  },
  no_ble: {
    title: 'Activez le Bluetooth !',
    message: 'Le Bluetooth est désactivé. Activez-le pour continuer.',
  },
  device_module: {
    description: 'Êtes-vous sûr de vouloir supprimer la connexion actuelle ?',
    remote: {
      title: 'Déconnecter le canal ?',
    },
    wall_switch: {
      title: 'Déconnecter le bouton ?',
    },
  },
};
