/**
 * Japanese text for adding an EnOcean switch, which has neither wiring nor battery and therefore
 * needs a nearby device that receives its signal. The user picks a single or double switch, a
 * place and a receiving device, then registers it by QR code or by two long presses, and finally
 * presses the colored button so that the orientation is known. The long press instructions differ
 * because a double switch has two rockers, so the upper left button must be named. The parent
 * count shows used and available places: enocean 1 and slot 2 read as 1/2.
 */
export default {
  add_title: 'EnOceanスイッチを追加',
  add_button: 'EnOceanスイッチを追加',
  selection: {
    title: 'EnOcean',
    description:
      'EnOceanスイッチは、配線も電池もいりません。ダブルスイッチには、シーソーが左右に2つ並んでいます。',
    single: 'EnOceanスイッチ',
    double: 'EnOceanダブルスイッチ',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'スイッチの名前',
  },
  position: {
    title: '設置場所',
    instructions:
      '使いたい場所にスイッチを置いてください。\n信号を受信するデバイスの近くに置く必要があります。',
  },
  parent: {
    title: '受信デバイス',
    description: 'どのデバイスでスイッチの信号を受信しますか？スイッチの近くにあるものを選んでください。',
    config_error: 'このデバイスにはEnOceanスイッチを追加できません',
    almost: 'あと少しです',
    ready: 'デバイスがスイッチの信号を受信できるようになりました。次に、スイッチを登録します。',
    count: 'EnOceanスイッチ：{{enocean}}/{{slot}}',
  },
  scan: {
    title: 'QRコードをスキャン',
    instructions: 'スイッチの裏面にあるQRコードをスキャンしてください',
    teach_in_instead: 'QRコードがない場合はボタンで登録',
    teaching: 'スイッチを追加しています...',
    wrong_code: 'これは別のもののコードです。スイッチの裏面にあるコードをスキャンしてください。',
    no_answer: '受信デバイスが応答しませんでした。もう一度コードをスキャンしてください。',
  },
  teach_in: {
    title: 'ボタンで登録',
    instructions_single:
      '上のボタンを、表示された長さで2回長押ししてください。アプリが先に進まないときは、もう一度行ってください。',
    instructions_double:
      '左上のボタンを、表示された長さで2回長押ししてください。アプリが先に進まないときは、もう一度行ってください。',
    seconds: '{{seconds}}秒',
    second: '1秒',
    scan_instead: 'QRコードをスキャンする',
  },
  orientation: {
    title: '向き',
    missing: 'スイッチを使うには、ボタンをあと1回押してください',
    instructions: '図の色付きのボタンを押して、どちらが上かをスイッチに教えてください',
  },
  room: {
    title: '部屋',
  },
};
