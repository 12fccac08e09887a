/**
 * Simplified Chinese wording for scenes and for saving them to devices. Creating, updating and
 * deleting share the abort and unreachable texts, but each has its own title, success text and
 * `unfinished` text for when some devices still lack the change. The `task` texts describe one
 * device at a time and take its name from `deviceName`.
 */
export default {
  subtitle: '设备：{{deviceCount}}',
  management: {
    create: '创建场景',
    name_placeholder: '场景名称',
    settings_name: '调整设备',
    loading: {
      step_1: '正在准备场景',
      step_2: '正在将场景保存到设备',
      step_3: '正在完成场景',
      step_deleting: '正在从设备中移除场景',
      success: {
        title: '大功告成！',
      },
      abort_alert: {
        title: '请稍候',
        description: '应用程序仍在更新您的设备。请等待完成，并保持应用程序打开。',
      },
      unreachable: {
        no_connection: '设备未响应',
        info: '有些设备没有响应。请确认设备已通电，并靠近设备。应用程序会继续尝试。',
      },
      creating: {
        title: '正在创建场景',
        success_subtitle: '场景已可以使用',
        unfinished: '尚未保存到所有设备',
      },
      updating: {
        title: '正在保存场景',
        success_subtitle: '场景已保存',
        unfinished: '更改尚未保存到所有设备',
      },
      deleting: {
        title: '正在删除场景',
        success_subtitle: '场景已删除',
        unfinished: '尚未从所有设备中移除',
      },
    },
    device: {
      limit: '已达到场景数量上限',
    },
    task: {
      adding: '正在保存到{{deviceName}}',
      deleting: '正在从{{deviceName}}中移除',
    },
  },
};
