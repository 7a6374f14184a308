/*
 * Shows whether the search is hidden and lets the member switch it. The component keeps no state
 * of the setting: it draws value, which the server has confirmed, and passes each wish up through
 * onSwitch. While no value is known, a button to ask again stands in place of the switch, so that
 * no position is claimed that may be false.
 */
import { Button } from '@/components/button/Button'
import { KitSwitch } from '@/components/choice/KitSwitch'
import { IconPicture } from '@/components/icon/IconPicture'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import type { useSetting } from '@/core/form/useSetting'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { SafeSwitch } from '@/page/job/privacy/safeHunting'
import shield from '@/resource/job/privacy/shield.png'

interface Props {
  /** Whether the search is hidden: what the server has, and what it is asked for. */
  hiding: Pick<ReturnType<typeof useSetting<SafeSwitch>>, 'value' | 'wished' | 'isAtWork'>
  /**
   * Gets the position that is wished for; SafeJobHuntPage turns true into 1 and false into 2.
   */
  onSwitch: (isOn: boolean) => void
  /** Nobody knows how it stands. */
  onRetry: () => void
  onHelp: () => void
}

/**
 * Shield has a variant: with off set it fades to an opacity of 0.3.
 */
const { Content, Shield, Row, Title, Words } = makeParts(tokens => ({
  Content: view({ alignItems: 'center', paddingTop: STATUS_BAR_HEIGHT + 60, paddingHorizontal: 24, paddingBottom: 32 }),
  Shield: image({ width: 72, height: 72, marginBottom: 16 }, { off: { opacity: 0.3 } }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Title: text({ flexShrink: 1, fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Words: text({
    marginTop: 8,
    marginBottom: 24,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** Says whether the member looks for work unseen, and switches it. */
export function SafeHuntHead({ hiding: { value, wished, isAtWork }, onSwitch, onRetry, onHelp }: Props) {
  const { isDark, tokens } = useTheme()
  // 1 is on and 2 is off. Both are truthy, so the test of value below finds only the unknown
  // state, which must not be drawn as off.
  const isOn = value === 1
  // Compared with wished, not with value, since the two differ while a request is under way. For
  // the same reason the switch gets wished only while isAtWork.
  const change = useDeliberateTap(wished, onSwitch)
  // Switched off, the first two colours are equal, so the ground stays even down to 0.6 and only
  // then turns into that of the page. Switched on, the tint fades into the card colour by 0.9.
  const top = isOn ? (isDark ? '#0F3B33' : '#A2FFEB') : tokens['bg-card']
  return (
    <AngleGradient colors={[top, tokens['bg-card'], tokens['bg-page']]} locations={[0, isOn ? 0.9 : 0.6, 1]}>
      <Content>
        <Shield source={shield} off={!isOn} />
        <Row onPress={useTapOnce(onHelp)}>
          <Title>开启安全求职，坐等机会上门</Title>
          <IconPicture kind="help" size={16} color={tokens['common-secondary']} />
        </Row>
        <Words>开启代表你正在关注机会，我们将严格保护隐私安全，不会对当前公司公开</Words>
        {value ? (
          <KitSwitch
            size="huge"
            checked={isOn}
            wished={isAtWork ? wished === 1 : undefined}
            checkedText="开启中"
            unCheckedText="点击开启"
            onChange={change}
          />
        ) : (
          <Button type="button_m_exact_white_round" sending={isAtWork} onClick={onRetry}>
            状态加载失败，点击重试
          </Button>
        )}
      </Content>
    </AngleGradient>
  )
}
