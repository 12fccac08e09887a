export default {
  add_title: 'Pridať vypínač EnOcean',
  add_button: 'Pridať vypínač EnOcean',
  selection: {
    title: 'EnOcean',
    description: 'Vypínače EnOcean fungujú bez káblov a batérií. Dvojitý vypínač má dve kolísky vedľa seba.',
    single: 'Vypínač EnOcean',
    double: 'Dvojitý vypínač EnOcean',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Názov vypínača',
  },
  position: {
    title: 'Umiestnenie',
    instructions:
      'Dajte vypínač tam, kde ho chcete používať.\nMusí byť blízko zariadenia, ktoré prijíma jeho signál.',
  },
  parent: {
    title: 'Prijímajúce zariadenie',
    description: 'Ktoré zariadenie má prijímať signál vypínača? Vyberte niektoré nablízku.',
    config_error: 'Toto zariadenie nemôže prijať vypínač EnOcean',
    almost: 'Už takmer hotovo',
    ready: 'Zariadenie už môže prijímať signál vypínača. Zostáva mu ukázať, ktorý vypínač je váš.',
    count: 'Vypínače EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Naskenujte QR kód',
    instructions: 'Naskenujte QR kód na zadnej strane vypínača',
    teach_in_instead: 'Nemáte QR kód? Použite tlačidlá',
    teaching: 'Pridávanie vypínača...',
    wrong_code: 'Tento kód patrí k niečomu inému. Naskenujte ten na zadnej strane vypínača.',
    no_answer: 'Prijímajúce zariadenie neodpovedalo. Naskenujte kód znova.',
  },
  teach_in: {
    title: 'Párovanie tlačidlami',
    instructions_single:
      'Stlačte a podržte dvakrát horné tlačidlo, zakaždým tak dlho, ako je tu uvedené. Ak aplikácia nepokračuje, zopakujte to.',
    instructions_double:
      'Stlačte a podržte dvakrát ľavé horné tlačidlo, zakaždým tak dlho, ako je tu uvedené. Ak aplikácia nepokračuje, zopakujte to.',
    seconds: '{{seconds}} s',
    second: '1 s',
    scan_instead: 'Naskenovať QR kód',
  },
  orientation: {
    title: 'Orientácia',
    missing: 'Vypínač potrebuje ešte jedno stlačenie, aby fungoval',
    instructions: 'Stlačte zvýraznené tlačidlo, aby vypínač vedel, kde má hornú stranu',
  },
  room: {
    title: 'Miestnosť',
  },
};
