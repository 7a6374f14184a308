/*
 * Shows three kinds of dialog in named states, each opened from a `ByButton`. That hands its
 * render function a visible flag, a function that hides, and a reference, and each helper uses the
 * part that its dialog understands. `Dialog` is opened by the reference, `SelectDialog` by a prop,
 * and `RootDialog` by a call to `show` once it is mounted.
 */
import { Text } from 'react-native'
import { Dialog, type DialogData } from '@/components/overlay/Dialog'
import { SelectDialog } from '@/components/overlay/SelectDialog'
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { RootDialog } from '@/core/message/RootDialog'

/**
 * The flag and the hiding function go unused, because `Dialog` keeps its open state itself and
 * hides by its own controls when the data brings no handlers.
 */
const dialog = (dialogData: DialogData) => (
  <ByButton>{(_visible, _hide, ref) => <Dialog ref={ref} dialogData={dialogData} />}</ByButton>
)
/**
 * A choice calls `hide`, which clears the flag that the dialog is drawn from.
 */
const select = (data: string[], title = '选择招聘团队') => (
  <ByButton>{(visible, hide) => <SelectDialog visible={visible} title={title} data={data} onSelect={hide} />}</ByButton>
)
/**
 * Takes the same arguments as `RootDialog.show`, so a change of that signature shows up here as a
 * type error. The dialog is mounted only while visible, and its reference callback shows it; `?.`
 * covers the null that React passes on unmounting. `isUseOriginalModal` and `onHide` follow the
 * spread, so the options of a state cannot replace them.
 */
const root = (...[title, content, buttons, options]: Parameters<RootDialog['show']>) => (
  <ByButton>
    {(visible, onHide) =>
      visible && (
        <RootDialog
          ref={dialog => dialog?.show(title, content, buttons, { ...options, isUseOriginalModal: true, onHide })}
        />
      )
    }
  </ByButton>
)

/**
 * 30 characters taken 30 times make 900 without a line break, to show how a dialog copes with more
 * than a screen holds.
 */
const long = '确认之后，你的在线职位会自动出现在名片上，并且随时可以删除。'.repeat(30)

/**
 * `satisfies` checks the shape of the samples and still leaves the array its own exact type.
 */
export default [
  {
    name: 'Dialog',
    inline: true,
    states: {
      一个按钮: dialog({
        title: ['安全求职已开启'],
        subTitle: ['你的简历不会', '推荐给现在的公司'],
        confirmText: '确定',
      }),
      两个按钮: dialog({
        title: ['智能同步职位'],
        subTitle: ['是否把新职位同步到名片'],
        confirmText: '同步',
        cancelText: '取消',
      }),
      自定按钮: dialog({
        onlyOneText: (
          <Text>
            还差 <Text style={{ color: '#4D84FF' }}>2 位</Text> 好友就能解锁，确定离开吗？
          </Text>
        ),
        confirmText: '继续添加',
        cancelText: '仍然退出',
        confirmStyle: 'button_l_exact_black_round',
        cancelStyle: 'button_l_exact_gray_round',
      }),
      自定单个按钮: dialog({
        title: ['还没有职位'],
        confirmText: '去发布',
        confirmStyle: 'button_xl_block_black_round',
        hideCloseIcon: 1,
        modalBottom: 0,
      }),
      图片: dialog({
        img: '/api/pictures/post/51301/1.svg',
        imgAutoHeight: 1,
        title: ['新的主页'],
        cancelText: '知道了',
      }),
      长文字: dialog({
        title: ['这个标题比弹窗的一行长了不少，因此要折到第二行'],
        subTitle: ['说明也很长：确认之后，你的在线职位会自动出现在名片上，并且随时可以删除。'],
        confirmText: '确认并同步职位',
        cancelText: '我再考虑一下',
      }),
      比屏幕长: dialog({ title: ['智能同步职位'], subTitle: [long], confirmText: '同步', cancelText: '取消' }),
    },
  },
  {
    name: 'SelectDialog',
    inline: true,
    states: {
      几个选项: select(['产品团队', '设计团队', '研发团队']),
      很多选项: select(Array.from({ length: 12 }, (_, index) => `第 ${index + 1} 团队`)),
      长标题: select(['男', '女'], '标题最多两行，'.repeat(12)),
      没有选项: select([]),
    },
  },
  {
    name: 'RootDialog',
    alsoCalled: ['KitDialog', 'KitDialogHost'],
    inline: true,
    states: {
      两个按钮: root('确认删除', '删除后不能恢复。', [{ text: '取消' }, { text: '删除' }]),
      '没有标题，没有关闭': root('', '登录已过期，请重新登录', [{ text: '我知道了' }], { hideClose: true }),
      三个按钮: root('申请成功', '对方会收到你的申请', [{ text: '继续浏览' }, { text: '分享' }, { text: '查看进度' }]),
      比屏幕长: root('智能同步职位', long, [{ text: '我再考虑一下' }, { text: '确认并同步到名片' }]),
    },
  },
] satisfies Samples[]
