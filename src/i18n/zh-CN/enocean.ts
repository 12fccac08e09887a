/**
 * Simplified Chinese wording for adding an EnOcean switch: choose single or double, name it, place
 * it, pick the receiving device, then pair and set its orientation. Pairing has two routes, QR
 * code or button presses, and each offers a text leading to the other. `parent.count` shows used
 * against available places, so 2 and 4 read 2/4. One second has its own fixed text; other
 * durations fill `seconds`.
 */
export default {
  add_title: '添加EnOcean开关',
  add_button: '添加EnOcean开关',
  selection: {
    title: 'EnOcean',
    description: 'EnOcean开关无需电线和电池。双开关有两个并排的翘板。',
    single: 'EnOcean开关',
    double: 'EnOcean双开关',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: '开关名称',
  },
  position: {
    title: '位置',
    instructions: '请将开关放在您想使用的地方。\n它必须靠近接收其信号的设备。',
  },
  parent: {
    title: '接收设备',
    description: '由哪台设备接收开关的信号？请选择附近的设备。',
    config_error: '此设备无法添加EnOcean开关',
    almost: '就快完成了',
    ready: '设备现在可以接收开关的信号。接下来请告诉它哪个是您的开关。',
    count: 'EnOcean开关：{{enocean}}/{{slot}}',
  },
  scan: {
    title: '扫描二维码',
    instructions: '扫描开关背面的二维码',
    teach_in_instead: '没有二维码？使用按键',
    teaching: '正在添加开关...',
    wrong_code: '这不是开关的二维码。请扫描开关背面的二维码。',
    no_answer: '接收设备没有响应。请重新扫描二维码。',
  },
  teach_in: {
    title: '对码',
    instructions_single: '按住上方按键两次，每次时长如图所示。如果应用程序没有继续，请重复操作。',
    instructions_double: '按住左上方按键两次，每次时长如图所示。如果应用程序没有继续，请重复操作。',
    seconds: '{{seconds}}秒',
    second: '1秒',
    scan_instead: '改为扫描二维码',
  },
  orientation: {
    title: '方向',
    missing: '开关还需要再按一次才能使用',
    instructions: '请按标出的按键，让开关知道哪一边朝上',
  },
  room: {
    title: '房间',
  },
};
