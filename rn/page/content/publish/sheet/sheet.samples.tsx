/*
 * Supplies sample states for the description field and for the parts of the publish sheet. The
 * field is made live, so typing changes what it shows, while the sheet is one fixed element whose
 * taps only raise toasts.
 */
import { alive } from '@/components/sample/alive'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { getResourceUri } from '@/core/share/getResourceUri'
import { PubDescriptionInput } from '@/page/content/publish/sheet/PubDescriptionInput'
import { publishSheetParts } from '@/page/content/publish/sheet/publishSheetParts'
import close from '@/resource/kit/icon/close.png'
import right from '@/resource/kit/icon/right.png'
import feed from '@/resource/publish/feed.png'
import question from '@/resource/publish/question.png'

const { Mask, PublishPanel, Close, PublishIconWrap, IconContainer, PublishIcon, IconName, Toucher, ...foot } =
  publishSheetParts
/**
 * JSX takes a lower-case tag for a built-in element, so publishText needs a capitalised name
 * before it can be rendered.
 */
const { PanelFooter, PublishButton, PublishLogo, publishText: PublishText } = foot

const entries = [
  { name: '发动态', icon: feed },
  { name: '问问题', icon: question },
]

/**
 * The closing Toucher is absolute so that it takes no room: its icon is 14 high with a margin of
 * 20 on both sides, and those 54 would otherwise push the row of icons down.
 */
const sheet = (
  <>
    <Mask />
    <PublishPanel>
      <Toucher accessibilityLabel="关闭" style={{ position: 'absolute' }} onPress={() => toast('关闭')}>
        <Close source={close} />
      </Toucher>
      <PublishIconWrap>
        {entries.map(({ name, icon }) => (
          <Toucher key={name} onPress={() => toast(name)}>
            <IconContainer>
              <PublishIcon source={icon} />
              <IconName>{name}</IconName>
            </IconContainer>
          </Toucher>
        ))}
      </PublishIconWrap>
      <PanelFooter>
        <PublishButton onPress={() => toast('草稿箱')}>
          <PublishLogo source={{ uri: getResourceUri({ url: right }) }} tintColor="#0052FF" />
          <PublishText>草稿箱</PublishText>
        </PublishButton>
      </PanelFooter>
    </PublishPanel>
  </>
)

/**
 * The field shows the value it is given, so each edit has to be turned into a change of that prop.
 */
const Input = alive(PubDescriptionInput, change => ({ onChange: value => change({ value }) }))
const onChange = () => {}

/**
 * The last text has 28 characters against the usual limit of 25, which brings out the red count.
 */
export default [
  samplesOf(Input, {
    空: { value: '', onChange },
    写了一半: { value: '想去一家不加班的公司', onChange, placeholder: '说说你的愿望' },
    太长: { value: '想去一家不加班、离家近、食堂好吃、同事也都很好相处的公司', onChange },
  }),
  { name: 'publishSheetParts', states: { 面板: onStage(sheet, 360) } },
] satisfies Samples[]
