/**
 * Lists the French release notes for the 1.x app, newest first, as one Markdown-style text per
 * version. A level-two heading opens the app changes, and a second heading follows where the
 * release also brought firmware changes. Template literals keep the line breaks, so lines start at
 * the left margin; the two-space indents under 1.18.0 and 1.16.0 are deliberate content that keeps
 * those lines inside their bullet.
 */
export default {
  v1_19_10: `## Mise à jour de l'appli (version 1.19.10)
- Prépare vos réseaux à la version 2 de l'appli`,
  v1_19_9: `## Mise à jour de l'appli (version 1.19.9)
- L'appli trouve les appareils plus vite`,
  v1_19_8: `## Mise à jour de l'appli (version 1.19.8)
- Prise en charge d'Android 12`,
  v1_19_7: `## Mise à jour de l'appli (version 1.19.7)
- Prise en charge des capteurs de meuble

## Mise à jour du firmware
- Les interrupteurs muraux consomment moins d'énergie`,
  v1_19_4: `## Mise à jour de l'appli (version 1.19.4)
- L'apprentissage des interrupteurs EnOcean est plus fiable`,
  v1_19_3: `## Mise à jour de l'appli (version 1.19.3)
- Prise en charge des interrupteurs EnOcean`,
  v1_19_2: `## Mise à jour de l'appli (version 1.19.2)
- Comportement des lumières après une coupure de courant

## Mise à jour du firmware
- Les lumières se souviennent de leur dernier état`,
  v1_19_1: `## Mise à jour de l'appli (version 1.19.1)
- L'appli démarre plus vite`,
  v1_19_0: `## Mise à jour de l'appli (version 1.19.0)
Cette mise à jour rend l'appli plus simple et plus sûre :
- Pages d'aide dans l'appli
- Verrouillage de l'appli avec un PIN`,
  v1_18_2: `## Mise à jour de l'appli (version 1.18.2)
- Mise à jour des appareils pièce par pièce

## Mise à jour du firmware
- La variation est plus douce`,
  v1_18_1: `## Mise à jour de l'appli (version 1.18.1)
- L'ajout de nouveaux appareils est plus fiable`,
  v1_18_0: `## Mise à jour de l'appli (version 1.18.0)
- Prise en charge de nouveaux appareils :
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Prise Ledvance`,
  v1_17_0: `## Mise à jour de l'appli (version 1.17.0)
- Scanner le QR code d'un réseau`,
  v1_16_1: `## Mise à jour de l'appli (version 1.16.1)
- La lecture de la configuration d'un boîtier est plus fiable`,
  v1_16_0: `## Mise à jour de l'appli (version 1.16.0)
- Configurer les ports d'un boîtier dans l'appli
  Choisir les lumières branchées
  Enregistrer la configuration dans le boîtier

## Mise à jour du firmware
- Les boîtiers sont configurables`,
  v1_15_3: `## Mise à jour de l'appli (version 1.15.3)
- Les scènes s'enregistrent plus vite`,
  v1_15_0: `## Mise à jour de l'appli (version 1.15.0)
- Scènes pour les groupes
- Prise en charge des luminaires Rozize`,
  v1_14_1: `## Mise à jour de l'appli (version 1.14.1)
- L'importation d'un réseau est plus fiable`,
  v1_14: `## Mise à jour de l'appli (version 1.14.0)
- Partager un réseau sous forme de fichier`,
  v1_13: `## Mise à jour de l'appli (version 1.13.0)
- Prise en charge de la télécommande

## Mise à jour du firmware (version 1.0.10)
- Connexion plus rapide au réseau`,
  v1_12: `## Mise à jour de l'appli (version 1.12.0)
- Les groupes peuvent avoir une image`,
  v1_11: `## Mise à jour de l'appli (version 1.11.1)
- Prise en charge des interrupteurs muraux`,
};
