export default {
  fully_configured: 'Votre passerelle est connectée au cloud',
  network_configuration: {
    title: 'Connexion à Internet',
    info: 'Reliez la passerelle à votre routeur avec un câble Ethernet',
    use_wifi: 'Utiliser plutôt le WiFi',
  },
  cloud: {
    settings_button: 'Réglages du cloud',
    connect: {
      info: 'Connectez votre passerelle au cloud pour sauvegarder votre réseau et le commander à la voix avec Alexa',
      button: 'Connecter au cloud',
    },
  },
  link: {
    alexa: 'Associer la skill Alexa',
    alexa_info:
      "Commandez vos appareils à la voix et dans les routines Alexa. Il vous faut un compte Amazon et l'appli Alexa.",
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Autre réseau',
    },
    password: {
      title: 'Mot de passe WiFi',
      placeholder: 'Mot de passe',
      button_connect: 'Connecter',
    },
    custom: {
      title: 'Autre réseau',
      ssid_placeholder: 'Nom du réseau',
    },
    connection: {
      title: 'Connexion au WiFi',
      info: 'Votre passerelle se connecte au réseau WiFi',
    },
    timeout: {
      title: 'Pas de connexion au réseau WiFi',
      subtitle: 'Vérifiez le mot de passe du réseau et réessayez.',
      retry: 'Réessayer',
    },
  },
  not_logged_in: {
    title: 'Connexion au cloud',
    info: "C'est presque fini !\nConnectez votre passerelle à Linvo Cloud pour la sauvegarde et la commande vocale.",
    button: 'Connecter au cloud',
  },
  elsewhere:
    'Si cette passerelle est connectée à un autre compte, celui-ci la perdra quand vous la connecterez au vôtre.',
  configuring: {
    title: 'Connexion au cloud',
    info: 'Votre passerelle se connecte au cloud',
  },
  configuration_success: {
    title: 'Mission accomplie !',
    info: "Votre passerelle est configurée et prête à l'emploi",
  },
  mqtt: {
    saved: { title: 'Enregistré', description: 'Les réglages MQTT ont été enregistrés' },
    menu: 'Configurer MQTT',
    title: 'Réglages MQTT',
    delete_settings: 'Supprimer les réglages',
    delete: {
      title: 'Supprimer les réglages MQTT ?',
      text: "L'appli oublie ces réglages et certificats. La passerelle continue à les utiliser jusqu'à ce que vous en enregistriez de nouveaux.",
    },
    incomplete_login: "Saisissez le nom d'utilisateur et son mot de passe",
    too_long: 'Ce texte est trop long pour la passerelle',
    url: 'URL MQTT',
    root_topic: 'Topic racine',
    client_id: 'ID client',
    auth: 'Authentification',
    username: "Nom d'utilisateur",
    password: 'Mot de passe',
    server_certificate: 'Certificat du serveur',
    upload_server_certificate: 'Envoyer le certificat du serveur',
    client_certificate: 'Certificat du client',
    upload_client_certificate: 'Envoyer le certificat du client',
    client_key: 'Clé du client',
    upload_client_key: 'Envoyer la clé du client',
    upload: {
      progress: 'Envoi du fichier',
      success: {
        title: 'Fichier envoyé',
        description: 'La passerelle a reçu le fichier',
      },
      error: {
        title: "Échec de l'envoi",
        description: "La passerelle n'a pas reçu le fichier. Veuillez réessayer.",
        unfit:
          'La passerelle ne peut pas utiliser ce fichier. Choisissez un certificat ou une clé au format PEM, sans mot de passe.',
        retry_button: 'Réessayer',
      },
    },
  },
};
