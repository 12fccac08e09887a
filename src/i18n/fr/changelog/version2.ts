/**
 * Lists the French release notes for the 2.x app, from 2.1.6 down to 2.0.0, as one Markdown-style
 * text per release. Unlike in the 1.x notes, a heading here is just the version number, and it
 * matches its key: v2_0_15 gives 2.0.15. changelog/index.ts spreads these entries ahead of the 1.x
 * ones, so a new release belongs at the top to keep the combined list newest first.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix : la télécommande garde ses boutons de scène quand vous connectez un canal à un autre groupe
- Fix : les appareils dont la pile est faible réapparaissent sur la page d'accueil`,
  v2_1_5: `## 2.1.5
- Nouveau : vérifier la pile d'un appareil depuis son menu
- Fix : les programmes avec une transition personnalisée affichent la bonne durée`,
  v2_1_4: `## 2.1.4
- Nouveau : envoyer vos propres certificats pour la connexion MQTT de la passerelle
- Fix : la passerelle se reconnecte après un changement de mot de passe WiFi
- Fix : les textes des réglages d'appareil ne sont plus coupés`,
  v2_1_3: `## 2.1.3
- Nouveau : choisir la disposition de votre interrupteur mural JUNG HOME
- Fix : le déplacement de plusieurs appareils vers une autre pièce est plus fiable`,
  v2_1_2: `## 2.1.2
- Fix : scanner un QR code deux fois ne télécharge plus le réseau deux fois
- Fix : les couleurs des ambiances sont les mêmes sur tous les appareils`,
  v2_1_1: `## 2.1.1
- Nouveau : voir pour combien de groupes, de scènes et de programmes un appareil a de la place
- Fix : l'ajout d'un appareil ne s'arrête plus quand le téléphone verrouille son écran
- Fix : les groupes d'un réseau importé apparaissent tout de suite`,
  v2_1_0: `## 2.1.0
- Nouvel aperçu avec une liste de contrôle pour votre installation
- Résumé de tous les appareils et de toutes les pièces d'un réseau
- Configuration rapide des interrupteurs muraux
- Actions séparées pour l'appui, l'appui long et le double appui sur un bouton
- Prise en charge de la télécommande Eco avec quatre boutons de scène
- Prise en charge de l'interrupteur de meuble
- Prise en charge des capteurs de meuble à pile ou sur secteur
- Prise en charge des interrupteurs muraux, prises et détecteurs JUNG HOME
- Prise en charge de la ferrure d'abattant Plindo
- Prise en charge des drivers LED Quorell Mono et Quorell TW
- Cycles de couleurs à trois vitesses
- Modifier les ambiances de votre réseau
- Choisir tous vos favoris sur une seule page
- Programmes avec un début et une fin
- Programmes qui font varier vos lumières en douceur
- Déplacer des appareils vers une autre pièce
- Mettre à jour tous les appareils d'une pièce l'un après l'autre
- Verrouiller l'appli avec un PIN
- Connexion MQTT pour la passerelle
- Nouvelles pages d'aide

## Firmware
- Version 5.1.15 pour les appareils Orvanta
- Version 1.6.2 pour les appareils avec ESP32`,
  v2_0_15: `## 2.0.15
- Fix : les interrupteurs muraux se réveillent plus vite quand vous enregistrez de nouveaux réglages
- Fix : les scènes supprimées disparaissent des favoris`,
  v2_0_14: `## 2.0.14
- Nouveau : enregistrer vos couleurs et températures de couleur préférées
- Fix : la roue des couleurs suit mieux votre doigt`,
  v2_0_13: `## 2.0.13
- Nouveau : configurer les capteurs du Lighting Pad Lounge
- Fix : les appareils renommés montrent partout leur nouveau nom`,
  v2_0_12: `## 2.0.12
- Nouveau : archiver les réseaux dont vous n'avez pas besoin en ce moment
- Fix : l'appli se connecte plus vite après l'activation du Bluetooth`,
  v2_0_11: `## 2.0.11
- Nouveau : afficher la température de couleur de vos lumières dans la liste des appareils
- Fix : les programmes autour de minuit s'exécutent les bons jours`,
  v2_0_10: `## 2.0.10
- Nouveau : activer le port capteur de votre boîtier Zentrio dans l'appli
- Fix : la reconfiguration d'un boîtier Zentrio conserve les noms de ses appareils`,
  v2_0_9: `## 2.0.9
- Nouveau : choisir ce que font vos lumières après une coupure de courant
- Fix : l'appli demande avant de remplacer un réseau que vous importez à nouveau`,
  v2_0_8: `## 2.0.8
- Nouveau : connecter la passerelle en WiFi
- Fix : la barre de progression d'une mise à jour ne revient plus en arrière`,
  v2_0_7: `## 2.0.7
- Nouveau : ajouter des interrupteurs EnOcean avec leur QR code
- Fix : les groupes avec beaucoup d'appareils s'allument et s'éteignent ensemble`,
  v2_0_6: `## 2.0.6
- Nouveau : nouveau logo lumineux Orvanta sur la page de démarrage
- Fix : le partage d'un réseau fonctionne sur tous les téléphones Android`,
  v2_0_5: `## 2.0.5
- Nouveau : prise en charge des plafonniers Rozize à blanc réglable
- Fix : les scènes sont aussi enregistrées sur les appareils qui étaient injoignables`,
  v2_0_4: `## 2.0.4
- Nouveau : nouveau logo lumineux Orvanta comme icône de l'appli
- Fix : les pièces affichent le bon nombre d'appareils`,
  v2_0_3: `## 2.0.3
- Nouveau : prise en charge des ampoules Tirsa
- Fix : la variation avec la molette est plus douce`,
  v2_0_2: `## 2.0.2
- Nouveau : choisir un thème clair ou sombre
- Fix : le clavier ne cache plus le nom d'un appareil`,
  v2_0_1: `## 2.0.1
- Nouveau : repérer un appareil avant de l'ajouter
- Fix : les réseaux de la première appli gardent les icônes de leurs pièces`,
  v2_0_0: `## 2.0.0
- Une toute nouvelle appli au design renouvelé
- Le mode installation pour les installateurs et le mode commande pour tous les jours
- Des scènes avec les appareils de toutes vos pièces
- Des programmes qui allument et éteignent vos appareils tout seuls
- La commande vocale avec Amazon Alexa et le Linvo Mesh Gateway`,
};
