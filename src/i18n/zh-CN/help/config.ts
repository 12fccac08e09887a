/**
 * Simplified Chinese setup guides, one entry per product type, each with a title, a subtitle and a
 * `description1` block. The text uses Markdown marks: `#` for the heading, numbered steps and `**`
 * around labels the user taps. Template literals keep every line break and leading space, so
 * continuation lines start at column zero; indenting them would put spaces into the text. Bold
 * labels must match the real buttons: 没有二维码？使用按键 repeats `scan.teach_in_instead` in the EnOcean
 * texts, so changing one means changing both. `enocean_switch` uses paragraphs separated by blank
 * lines instead of numbered steps.
 */
export default {
  zentrio: {
    title: '配置Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: '选择插入的设备',
      text: `# 插入了什么？
1. 打开控制盒的页面，点按**添加设备**。
2. 为每个端口选择插入的设备。
3. 点按**下一步**。`,
    },
  },
  wallswitch: {
    title: '配置墙壁开关',
    subtitle: '墙壁开关',
    description1: {
      title: '选择控制对象',
      text: `# 开关要控制什么？
1. 打开开关的页面，点按**快速设置**。
2. 选择组或房间。
3. 按住任意按键以唤醒开关。`,
    },
  },
  two_channel_interface: {
    title: '配置2通道接口',
    subtitle: '2通道接口',
    description1: {
      title: '选择控制对象',
      text: `# 您的开关要控制什么？
1. 打开两个输入的条目。
2. 点按**快速设置**，选择组或房间。`,
    },
  },
  four_channel_interface: {
    title: '配置4通道接口',
    subtitle: '4通道接口',
    description1: {
      title: '选择控制对象',
      text: `# 您的按钮要控制什么？
1. 打开接口的页面，点按**快速设置**。
2. 选择组或房间。
3. 按住一个按钮以唤醒接口。`,
    },
  },
  remote: {
    title: '配置遥控器',
    subtitle: '遥控器',
    description1: {
      title: '选择控制对象',
      text: `# 遥控器要控制什么？
1. 打开遥控器的页面，选择一个通道。
2. 点按**连接**，选择组或房间。
3. 按住任意按键以唤醒遥控器。`,
    },
  },
  sensors: {
    title: '配置传感器',
    subtitle: '传感器',
    description1: {
      title: '选择控制对象',
      text: `# 传感器要控制什么？
1. 打开传感器的页面，点按**连接**。
2. 选择组、房间或一些设备。`,
    },
  },
  furniture_switch: {
    title: '配置家具开关',
    subtitle: '家具开关',
    description1: {
      title: '选择控制对象',
      text: `# 家具开关要控制什么？
1. 打开家具开关的页面，点按**连接**。
2. 选择组或房间。
3. 按住任意按键以唤醒家具开关。`,
    },
  },
  motion_sensor: {
    title: '配置移动传感器',
    subtitle: '移动传感器',
    description1: {
      title: '选择控制对象',
      text: `# 移动传感器要控制什么？
1. 打开传感器的页面，点按**连接**。
2. 选择组或房间。
3. 在传感器前挥动手以将其唤醒。`,
    },
  },
  enocean_switch: {
    title: 'EnOcean开关',
    subtitle: '添加EnOcean开关',
    description1: {
      title: '开关对码',
      text: `EnOcean开关不需要电池：按下按键产生的能量就足以发送信号。它们自身无法加入Mesh网络，而是由附近的市电供电设备（例如控制盒）接收并转发信号。

要添加开关，请在安装模式下打开**设备**标签页。点按**添加设备**或加号，然后点按**添加EnOcean开关**。网络中有能接收信号的设备时，才会显示此按钮。选择您的开关、名称和房间，然后选择接收信号的设备。请将开关放在此设备附近。

现在扫描开关背面的二维码。如果无法扫描，请点按**没有二维码？使用按键**，并按照提示操作按键。最后按一下标出的按键，让开关知道哪一边朝上。

开关现在已在您的设备列表中。打开它的页面，选择按键控制什么，与墙壁开关一样。`,
    },
  },
  quendra: {
    title: '配置Quendra',
    subtitle: 'Quendra',
    description1: {
      title: '选择插入的设备',
      text: `# 插入了什么？
1. 打开控制盒的页面，点按**添加设备**。
2. 为每个端口选择插入的设备。
3. 点按**下一步**。`,
    },
  },
};
