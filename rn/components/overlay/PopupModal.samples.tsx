/*
 * Lists the popups, dialogs and sheets of this folder, each in the states worth looking at. Those
 * that cover the screen are wrapped in `ByButton`, which gives a function `visible` and `hide`;
 * the small helpers below pass these on under the names each component uses. What is only the
 * inside of a popup, such as `AlertView`, is drawn directly through `samplesOf`. The Chinese keys
 * are the names of the states.
 */
import type { ComponentProps } from 'react'
import { Dimensions, ScrollView } from 'react-native'
import { AlertView } from '@/components/overlay/AlertView'
import { AnimatedModal } from '@/components/overlay/AnimatedModal'
import { ConfirmBody } from '@/components/overlay/ConfirmBody'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { FormSheet } from '@/components/overlay/FormSheet'
import { ModalButtonRow } from '@/components/overlay/ModalButtonRow'
import { ParagraphModal } from '@/components/overlay/ParagraphModal'
import { PopupModal } from '@/components/overlay/PopupModal'
import { SheetModal } from '@/components/overlay/SheetModal'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { ByButton } from '@/components/sample/ByButton'
import { type Samples, samplesOf } from '@/components/sample/Samples'

/**
 * `alone` adds the padding for places where nothing around the text brings any, such as the body
 * of a `PopupModal`.
 */
const { Words } = makeParts(tokens => ({
  Words: text({ fontSize: 15, lineHeight: 22, color: tokens['common-secondary'] }, { alone: { padding: 16 } }),
}))

const sentence = '好友的好友也能看到你的动态。可以随时在设置里更改。'
const words = <Words alone>{sentence}</Words>
/**
 * For contents that are drawn without a popup around them, where there is nothing to close.
 */
const press = () => {}

/**
 * The sample's props come after `visible` and `onClose`, so a sample could replace either. The
 * children are written out after the spread and therefore win over `props.children`, which is why
 * they are read here with the sentence as a fallback.
 */
const popup = (props: ComponentProps<typeof PopupModal>) => (
  <ByButton>
    {(visible, hide) => (
      <PopupModal visible={visible} onClose={hide} {...props}>
        {props.children ?? words}
      </PopupModal>
    )}
  </ByButton>
)
/**
 * Here the sample's props come first, so that `visible` and the closing call are those of the
 * button, whatever a sample passes.
 */
const confirm = (props: ComponentProps<typeof ConfirmDialog>) => (
  <ByButton>{(visible, hide) => <ConfirmDialog {...props} visible={visible} onRequestClose={hide} />}</ByButton>
)
/**
 * The title is set after the spread too, so it is the same in each state and a sample cannot
 * change it.
 */
const paragraphs = (props: ComponentProps<typeof ParagraphModal>) => (
  <ByButton>
    {(visible, hide) => <ParagraphModal {...props} title="内容流量包" visible={visible} onPressClose={hide} />}
  </ByButton>
)
/**
 * The text brings its own padding only where it replaces the whole content; otherwise it relies on
 * the sheet's.
 */
const sheet = (props: ComponentProps<typeof SheetModal>) => (
  <ByButton>
    {(visible, hide) => (
      <SheetModal {...props} visible={visible} changeVisible={hide}>
        <Words alone={props.replaceContent}>{sentence}</Words>
      </SheetModal>
    )}
  </ByButton>
)

/**
 * Each entry is one paragraph with a line break between question and answer. The long state
 * repeats the pair 20 times and flattens it, which gives 40 paragraphs to scroll through.
 */
const answers = ['内容流量包是什么？\n使用后，内容可以获得更多曝光。', '哪些内容可以用？\n公开发布的动态和文章。']

/**
 * `satisfies` checks the list against `Samples` while keeping its own narrower type. The window's
 * height is read once, when the module loads: a window 800 high gives a popup of 640, and turning
 * the device later does not change it. The state that does not close on cancel has no `onCancel`,
 * so without `closeAfterCancel: false` that button would close it.
 */
export default [
  {
    name: 'PopupModal',
    alsoCalled: [
      'BottomSheet',
      'BottomModal',
      'SlideUpPopup',
      'AnimatedPopup',
      'AnimatedBottomPopup',
      'TitleModal',
      'ConfirmModal',
    ],
    inline: true,
    states: {
      标题和按钮: popup({ title: '谁可以看' }),
      一个按钮: popup({ title: '谁可以看', singleBtn: true, showTitleLine: false }),
      只有内容: popup({ showTitle: false, closable: false, footer: null }),
      高八成: popup({ title: '选择地区', footer: null, style: { height: 0.8 * Dimensions.get('window').height } }),
      比屏幕长: popup({
        title: '内容太长，标题也太长，两者都要收进屏幕里',
        children: (
          <ScrollView>
            <Words alone>{'很长的内容。'.repeat(400)}</Words>
          </ScrollView>
        ),
      }),
      没有动画: popup({ title: '谁可以看', noOpenAnimation: true, noCloseAnimation: true }),
      取消不关闭: popup({ title: '行业', cancelText: '重置', closeAfterCancel: false }),
    },
  },
  {
    name: 'FormSheet',
    inline: true,
    states: {
      表单: (
        <ByButton>
          {(visible, hide) => (
            <FormSheet visible={visible} title="意见反馈" isSending={false} onSend={hide} onClose={hide}>
              {words}
            </FormSheet>
          )}
        </ByButton>
      ),
    },
  },
  {
    name: 'ConfirmDialog',
    alsoCalled: ['InfoDialog', 'InfoModal'],
    inline: true,
    states: {
      一个按钮: confirm({ title: '等级说明', contentText: '每天登录、发布动态都可以提升等级。', singleBtn: true }),
      两个按钮: confirm({ title: '等级说明', contentText: '每天登录、发布动态都可以提升等级。' }),
      自己的内容: confirm({ children: <Words>{sentence}</Words>, singleBtn: true, okText: '去看看' }),
      比屏幕长: confirm({ title: '等级说明', contentText: '每天登录、发布动态都可以提升等级。'.repeat(60) }),
    },
  },
  {
    name: 'ParagraphModal',
    inline: true,
    states: {
      问答: paragraphs({ content: answers }),
      很长: paragraphs({ content: Array(20).fill(answers).flat(), showRightCloseIcon: false }),
    },
  },
  {
    name: 'AnimatedModal',
    inline: true,
    states: {
      发送成功: (
        <ByButton>
          {(visible, hide) => (
            <AnimatedModal visible={visible} clickMask={hide} contentStyle={{ paddingTop: 24, paddingBottom: 35 }}>
              <AlertView title="发送成功" content="对方回复后会在消息里通知你" okText="我知道了" onOk={hide} />
            </AnimatedModal>
          )}
        </ByButton>
      ),
    },
  },
  {
    name: 'SheetModal',
    alsoCalled: ['SheetContainer', 'AnimatedSheetContainer'],
    inline: true,
    states: {
      整个: sheet({ footer: <ModalButtonRow button_length={1} ok_text="开通" /> }),
      自己的内容: sheet({ replaceContent: true }),
    },
  },
  samplesOf(
    AlertView,
    {
      全部: { title: '暂时无法查看', content: '对方关闭了这项权限', onOk: press },
      只有按钮: { onOk: press },
    },
    { alsoCalled: ['NoticeContent'] },
  ),
  samplesOf(ConfirmBody, {
    全部: {
      avatar: '/api/pictures/avatar/1001.svg',
      title: '人脉规则提示',
      content: '由于对方目前不在你的人脉范围内\r\n需要解锁人脉后，才可进行建联',
      okText: '马上解锁',
      okSubText: '本月剩余3次',
      cancelText: '返回搜索结果',
    },
    只有取消: { cancelText: '返回搜索结果' },
  }),
  samplesOf(ModalButtonRow, {
    两个: { button_length: 2, cancel_text: '取消', ok_text: '确定' },
    两个里的一个: { button_length: 2, ok_text: '确定' },
    一个: { button_length: 1, ok_text: '我知道了' },
    两个宽的: { button_length: 1, cancel_text: '否', ok_text: '是' },
  }),
] satisfies Samples[]
