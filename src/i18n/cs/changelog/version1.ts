/**
 * Holds the Czech release notes for the 1.x app as one object, newest release first, each value a
 * small Markdown text with a version heading and bullets. Firmware news, where a release has any,
 * follows in the same string under a second heading after a blank line. Keys write the version
 * with underscores, and the older ones are shorter than the version they announce: v1_14 is headed
 * 1.14.0 and v1_11 is headed 1.11.1, so a displayed version can't be computed from its key. The
 * values are template literals, so their line breaks and leading spaces belong to the text, and
 * re-indenting them changes it.
 */
export default {
  v1_19_10: `## Aktualizace aplikace (verze 1.19.10)
- Příprava sítí na verzi 2 aplikace`,
  v1_19_9: `## Aktualizace aplikace (verze 1.19.9)
- Aplikace najde zařízení rychleji`,
  v1_19_8: `## Aktualizace aplikace (verze 1.19.8)
- Podpora systému Android 12`,
  v1_19_7: `## Aktualizace aplikace (verze 1.19.7)
- Podpora nábytkových senzorů

## Aktualizace firmwaru
- Nástěnné vypínače mají nižší spotřebu`,
  v1_19_4: `## Aktualizace aplikace (verze 1.19.4)
- Spolehlivější Teach-in pro EnOcean vypínače`,
  v1_19_3: `## Aktualizace aplikace (verze 1.19.3)
- Podpora EnOcean vypínačů`,
  v1_19_2: `## Aktualizace aplikace (verze 1.19.2)
- Chování světel po výpadku proudu

## Aktualizace firmwaru
- Světla si pamatují poslední stav`,
  v1_19_1: `## Aktualizace aplikace (verze 1.19.1)
- Aplikace se rychleji spouští`,
  v1_19_0: `## Aktualizace aplikace (verze 1.19.0)
S touto aktualizací je aplikace jednodušší a bezpečnější:
- Nápověda přímo v aplikaci
- Zamknutí aplikace PIN kódem`,
  v1_18_2: `## Aktualizace aplikace (verze 1.18.2)
- Aktualizace zařízení po místnostech

## Aktualizace firmwaru
- Plynulejší stmívání`,
  v1_18_1: `## Aktualizace aplikace (verze 1.18.1)
- Spolehlivější přidávání nových zařízení`,
  v1_18_0: `## Aktualizace aplikace (verze 1.18.0)
- Podpora nových zařízení:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Zásuvka Ledvance`,
  v1_17_0: `## Aktualizace aplikace (verze 1.17.0)
- Skenování QR kódu sítě`,
  v1_16_1: `## Aktualizace aplikace (verze 1.16.1)
- Spolehlivější načítání konfigurace boxu`,
  v1_16_0: `## Aktualizace aplikace (verze 1.16.0)
- Konfigurace portů boxu v aplikaci
  Vyberte, která světla jsou zapojená
  Uložte konfiguraci do boxu

## Aktualizace firmwaru
- Boxy lze konfigurovat`,
  v1_15_3: `## Aktualizace aplikace (verze 1.15.3)
- Scény se ukládají rychleji`,
  v1_15_0: `## Aktualizace aplikace (verze 1.15.0)
- Scény pro skupiny
- Podpora světel Rozize`,
  v1_14_1: `## Aktualizace aplikace (verze 1.14.1)
- Spolehlivější import sítě`,
  v1_14: `## Aktualizace aplikace (verze 1.14.0)
- Sdílení sítě jako souboru`,
  v1_13: `## Aktualizace aplikace (verze 1.13.0)
- Podpora dálkového ovladače

## Aktualizace firmwaru (verze 1.0.10)
- Rychlejší připojení k síti`,
  v1_12: `## Aktualizace aplikace (verze 1.12.0)
- Skupiny mohou mít obrázek`,
  v1_11: `## Aktualizace aplikace (verze 1.11.1)
- Podpora nástěnných vypínačů`,
};
