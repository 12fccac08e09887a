export default {
  add_title: 'Přidat EnOcean vypínač',
  add_button: 'Přidat EnOcean vypínač',
  selection: {
    title: 'EnOcean',
    description: 'EnOcean vypínače fungují bez kabelů a baterií. Dvojitý vypínač má dvě kolébky vedle sebe.',
    single: 'EnOcean vypínač',
    double: 'EnOcean dvojitý vypínač',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Název vypínače',
  },
  position: {
    title: 'Umístění',
    instructions:
      'Dejte vypínač tam, kde ho chcete používat.\nMusí být blízko zařízení, které přijímá jeho signál.',
  },
  parent: {
    title: 'Přijímající zařízení',
    description: 'Které zařízení má přijímat signál vypínače? Vyberte některé poblíž.',
    config_error: 'Toto zařízení nemůže přijmout EnOcean vypínač',
    almost: 'Už skoro hotovo',
    ready: 'Zařízení teď může přijímat signál vypínače. Zbývá mu ukázat, který vypínač je váš.',
    count: 'EnOcean vypínače: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Naskenujte QR kód',
    instructions: 'Naskenujte QR kód na zadní straně vypínače',
    teach_in_instead: 'Nemáte QR kód? Použijte tlačítka',
    teaching: 'Přidávání vypínače...',
    wrong_code: 'Tento kód patří k něčemu jinému. Naskenujte ten na zadní straně vypínače.',
    no_answer: 'Přijímající zařízení neodpovědělo. Naskenujte kód znovu.',
  },
  teach_in: {
    title: 'Přidání tlačítky',
    instructions_single:
      'Stiskněte a podržte dvakrát horní tlačítko, pokaždé tak dlouho, jak je zde uvedeno. Pokud aplikace nepokračuje, zopakujte to.',
    instructions_double:
      'Stiskněte a podržte dvakrát levé horní tlačítko, pokaždé tak dlouho, jak je zde uvedeno. Pokud aplikace nepokračuje, zopakujte to.',
    seconds: '{{seconds}} sekund',
    second: '1 sekunda',
    scan_instead: 'Naskenovat QR kód',
  },
  orientation: {
    title: 'Orientace',
    missing: 'Vypínač potřebuje ještě jeden stisk, aby fungoval',
    instructions: 'Stiskněte zvýrazněné tlačítko, aby vypínač věděl, kde má horní stranu',
  },
  room: {
    title: 'Místnost',
  },
};
