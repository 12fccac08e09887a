/**
 * Keeps the Italian release notes of the app's first major version, newest first, one Markdown
 * text per release. Dots in a version become underscores, which lets the keys stand without
 * quotes. The number shown comes from the heading and can't be worked out from a short key: v1_14
 * shows 1.14.0, but v1_11 shows 1.11.1. Firmware changes follow under a second heading after a
 * blank line. Line breaks inside the template literals count as text, and the lines indented by
 * two spaces continue the bullet above them, so reformatting would change the list.
 */
export default {
  v1_19_10: `## Aggiornamento app (versione 1.19.10)
- Prepara le tue reti alla versione 2 dell'app`,
  v1_19_9: `## Aggiornamento app (versione 1.19.9)
- L'app trova i dispositivi più in fretta`,
  v1_19_8: `## Aggiornamento app (versione 1.19.8)
- Supporto per Android 12`,
  v1_19_7: `## Aggiornamento app (versione 1.19.7)
- Supporto per sensori per mobili

## Aggiornamento firmware
- Gli interruttori da parete consumano meno energia`,
  v1_19_4: `## Aggiornamento app (versione 1.19.4)
- L'apprendimento degli interruttori EnOcean è più affidabile`,
  v1_19_3: `## Aggiornamento app (versione 1.19.3)
- Supporto per interruttori EnOcean`,
  v1_19_2: `## Aggiornamento app (versione 1.19.2)
- Comportamento delle luci dopo un'interruzione di corrente

## Aggiornamento firmware
- Le luci ricordano il loro ultimo stato`,
  v1_19_1: `## Aggiornamento app (versione 1.19.1)
- L'app si avvia più in fretta`,
  v1_19_0: `## Aggiornamento app (versione 1.19.0)
Questo aggiornamento rende l'app più semplice e sicura:
- Pagine di aiuto nell'app
- Blocco dell'app con un PIN`,
  v1_18_2: `## Aggiornamento app (versione 1.18.2)
- Aggiornare i dispositivi stanza per stanza

## Aggiornamento firmware
- La regolazione della luce è più fluida`,
  v1_18_1: `## Aggiornamento app (versione 1.18.1)
- Aggiungere nuovi dispositivi è più affidabile`,
  v1_18_0: `## Aggiornamento app (versione 1.18.0)
- Supporto per nuovi dispositivi:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Presa Ledvance`,
  v1_17_0: `## Aggiornamento app (versione 1.17.0)
- Scansionare il codice QR di una rete`,
  v1_16_1: `## Aggiornamento app (versione 1.16.1)
- La configurazione di un box viene letta in modo più affidabile`,
  v1_16_0: `## Aggiornamento app (versione 1.16.0)
- Configurare le porte di un box nell'app
  Scegliere le luci collegate
  Salvare la configurazione nel box

## Aggiornamento firmware
- I box si possono configurare`,
  v1_15_3: `## Aggiornamento app (versione 1.15.3)
- Le scene si salvano più in fretta`,
  v1_15_0: `## Aggiornamento app (versione 1.15.0)
- Scene per i gruppi
- Supporto per luci Rozize`,
  v1_14_1: `## Aggiornamento app (versione 1.14.1)
- Importare una rete è più affidabile`,
  v1_14: `## Aggiornamento app (versione 1.14.0)
- Condividere una rete come file`,
  v1_13: `## Aggiornamento app (versione 1.13.0)
- Supporto per il telecomando

## Aggiornamento firmware (versione 1.0.10)
- Connessione più rapida alla rete`,
  v1_12: `## Aggiornamento app (versione 1.12.0)
- I gruppi possono avere un'immagine`,
  v1_11: `## Aggiornamento app (versione 1.11.1)
- Supporto per interruttori da parete`,
};
