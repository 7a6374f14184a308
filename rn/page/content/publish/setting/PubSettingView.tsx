/*
 * Draws three switches and the choice of a declaration from one `setting`, keeping no state of its
 * own. Each control reports just its own field through `onChange`; the owner has to merge that
 * into the record and pass the result back for the next render.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { DeclarationChoice } from '@/page/content/publish/setting/DeclarationChoice'
import type { PubSetting } from '@/page/content/publish/setting/pubSetting'
import { SettingSwitch } from '@/page/content/publish/setting/SettingSwitch'

interface Props {
  setting: PubSetting
  /**
   * Gets a single field, such as `{ user_watermark: 1 }`. Taking it for the whole record would
   * lose the other three.
   */
  onChange: (change: Partial<PubSetting>) => void
  onPressTip: () => void
}

const { Tip, TipText, Declaration, Heading, Hint } = makeParts(tokens => ({
  Tip: touchable({ alignSelf: 'flex-start', marginTop: 4 }),
  TipText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
  Declaration: view({ marginTop: 6, paddingTop: 18, borderTopWidth: 1, borderTopColor: tokens['common-border'] }),
  Heading: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Hint: text({ marginTop: 2, marginBottom: 12, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Widens the small link for the finger: its text line of 18 becomes 18 + 6 + 10 = 34 high, with 8
 * more on either side.
 */
const touchArea = { top: 6, bottom: 10, left: 8, right: 8 }

/** What can be set of the post that is being written. */
export const PubSettingView = ({ setting, onChange, onPressTip }: Props) => (
  <>
    <SettingSwitch
      title="展示社区身份"
      desc="帖子会带上你的社区身份，并收进你的社区主页"
      value={setting.cmty_identity}
      onChange={cmty_identity => onChange({ cmty_identity })}
    >
      <Tip accessibilityRole="link" hitSlop={touchArea} onPress={onPressTip}>
        <TipText>什么是社区身份？</TipText>
      </Tip>
    </SettingSwitch>
    <SettingSwitch
      title="仅限实名评论"
      desc="只有使用实名身份的人可以评论这条帖子"
      value={setting.comment_support_type}
      onChange={comment_support_type => onChange({ comment_support_type })}
    />
    <SettingSwitch
      title="图片加水印"
      desc="在帖子的图片上加上你的名字"
      value={setting.user_watermark}
      onChange={user_watermark => onChange({ user_watermark })}
    />
    <Declaration>
      <Heading>创作声明</Heading>
      <Hint>如实说明内容的来源，读者会更信任你</Hint>
      <DeclarationChoice value={setting.pub_declaration} onChange={pub_declaration => onChange({ pub_declaration })} />
    </Declaration>
  </>
)
