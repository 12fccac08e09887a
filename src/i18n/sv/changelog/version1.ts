/**
 * Maps 1.x releases to Swedish Markdown notes, newest first. The keys are not integers, so
 * enumerating the object keeps the written order, and a new release belongs at the top. A key
 * cannot be rebuilt from its heading: v1_14 is headed 1.14.0 and v1_11 is headed 1.11.1, while
 * v1_14_1 spells out all three parts. Some entries carry a second heading for firmware changes,
 * which stays inside the same string. Template literals keep line breaks and leading spaces, so
 * the two-space indent in v1_18_0 and v1_16_0 is what attaches those lines to the bullet above
 * them.
 */
export default {
  v1_19_10: `## Uppdatering (version 1.19.10)
- Förbereder dina nätverk för version 2 av appen`,
  v1_19_9: `## Uppdatering (version 1.19.9)
- Appen hittar enheter snabbare`,
  v1_19_8: `## Uppdatering (version 1.19.8)
- Stöd för Android 12`,
  v1_19_7: `## Uppdatering (version 1.19.7)
- Stöd för möbelsensorer

## Firmware-uppdatering
- Väggbrytare drar mindre energi`,
  v1_19_4: `## Uppdatering (version 1.19.4)
- Inlärning av EnOcean-brytare är mer tillförlitlig`,
  v1_19_3: `## Uppdatering (version 1.19.3)
- Stöd för EnOcean-brytare`,
  v1_19_2: `## Uppdatering (version 1.19.2)
- Lampornas beteende efter strömavbrott

## Firmware-uppdatering
- Lamporna minns sitt senaste läge`,
  v1_19_1: `## Uppdatering (version 1.19.1)
- Appen startar snabbare`,
  v1_19_0: `## Uppdatering (version 1.19.0)
Uppdateringen gör appen enklare och säkrare att använda:
- Hjälpsidor i appen
- Lås appen med en PIN-kod`,
  v1_18_2: `## Uppdatering (version 1.18.2)
- Uppdatera enheter rum för rum

## Firmware-uppdatering
- Mjukare dimring`,
  v1_18_1: `## Uppdatering (version 1.18.1)
- Det är mer tillförlitligt att lägga till nya enheter`,
  v1_18_0: `## Uppdatering (version 1.18.0)
- Stöd för nya enheter:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Ledvance-uttag`,
  v1_17_0: `## Uppdatering (version 1.17.0)
- Skanna ett nätverks QR-kod`,
  v1_16_1: `## Uppdatering (version 1.16.1)
- En box konfiguration läses mer tillförlitligt`,
  v1_16_0: `## Uppdatering (version 1.16.0)
- Konfigurera en box portar i appen
  Välj vilka lampor som är inkopplade
  Spara konfigurationen i boxen

## Firmware-uppdatering
- Boxar kan konfigureras`,
  v1_15_3: `## Uppdatering (version 1.15.3)
- Scener sparas snabbare`,
  v1_15_0: `## Uppdatering (version 1.15.0)
- Scener för grupper
- Stöd för lampor från Rozize`,
  v1_14_1: `## Uppdatering (version 1.14.1)
- Det är mer tillförlitligt att importera ett nätverk`,
  v1_14: `## Uppdatering (version 1.14.0)
- Dela ett nätverk som en fil`,
  v1_13: `## Uppdatering (version 1.13.0)
- Stöd för fjärrkontrollen

## Firmware-uppdatering (version 1.0.10)
- Snabbare anslutning till nätverket`,
  v1_12: `## Uppdatering (version 1.12.0)
- Grupper kan ha en bild`,
  v1_11: `## Uppdatering (version 1.11.1)
- Stöd för väggbrytare`,
};
