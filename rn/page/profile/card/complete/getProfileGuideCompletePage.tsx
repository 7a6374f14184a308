/*
 * Builds pages that ask for parts of the member's card: a heading, the rows, a button at the foot
 * and a bar that fades in over them. `useGuidePage` holds the behaviour and `CardForms` the rows;
 * they meet in the `form` ref, through which a save has the rows validated. Both save buttons call
 * the same `handleSave`, and the close icon has the same `close` before and after loading.
 * `regPage` decides the form: 0 is an ordinary page, anything above belongs to the registration.
 */
import { useRef } from 'react'
import { ScrollView } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useCardEditor, useCardSending } from '@/page/profile/card/CardRoot'
import type { GuidePageOptions } from '@/page/profile/card/complete/GuidePage'
import { usePageConfig } from '@/page/profile/card/complete/pageTexts'
import { RegisterHeader } from '@/page/profile/card/complete/RegisterHeader'
import { TitleBlock } from '@/page/profile/card/complete/TitleBlock'
import { useGuidePage } from '@/page/profile/card/complete/useGuidePage'
import { CardForms } from '@/page/profile/card/form/CardForms'

/**
 * `Over` takes the bar out of the layout, so the scrolled content begins at the top of the page
 * and passes beneath it.
 */
const { Over, Foot } = makeParts(() => ({
  Over: view({ position: 'absolute', top: 0, left: 0, right: 0 }),
  Foot: view({ marginVertical: 36, paddingHorizontal: 20 }),
}))

/** The rows of the registration are boxes. */
const boxes = { gap: 12, paddingTop: 20 }

/** A bar has room for so many letters, its button's among them. */
const mostLetters = 10

const route = record({ submitButtonText: text })

/** Makes a page that asks for parts of the member's card. It stands in a `CardRoot`. */
export const getProfileGuideCompletePage = (options: GuidePageOptions) =>
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when its file loads
  function ProfileGuideCompletePage() {
    // The options are fixed when the page is made. What changes from one opening to the next comes
    // from the route or the card.
    return <GuideCompletePage {...options} />
  }

function GuideCompletePage(options: GuidePageOptions) {
  const { forms, title = '', regPage = 0, pingPage, pingV2EventNamePre, submitButtonText } = options
  const editor = useCardEditor()
  const isSending = useCardSending()
  const { tokens } = useTheme()
  // An empty text in the route counts as none, so the button says 保存.
  const asked = useRoute(route).submitButtonText || '保存'
  const { page, form, saveClicked, close } = useGuidePage(options)
  const { props, context } = page
  // These texts go to the heading; the bar keeps the `title` of the options. Leaving out
  // `forbidReqPageConfig` means that the server is asked.
  const texts = usePageConfig(pingV2EventNamePre, options.pageConfig, !options.forbidReqPageConfig)
  // Scrolling speaks to the bar through this handle and does not render the page again. At an
  // offset of 40 the bar is told 80.
  const bar = useRef<FadingTitleBarHandle>(null)

  const isRegistering = regPage > 0
  const wrapperStyle = { backgroundColor: tokens['bg-card'] }
  // The hooks stand above this return, since React needs them in the same order in each render.
  // The rows wait for the loaded card, but the page can be closed already, and after an error
  // `load` tries again.
  if (props.status !== 'finished') {
    const closeIcon = <ImageIcon source={DefaultIcons.close} label="关闭" onPress={close} />
    return (
      <Page
        wrapperStyle={wrapperStyle}
        CustomTitleBar={<TitleBar title={title} leftComponent={closeIcon} />}
        loaderStatus={props.status === 'error' ? 'error' : 'loading'}
        onErrorClick={() => void editor.load()}
      />
    )
  }

  // Also decides whether the bar shows its title: nine letters and the two of 保存 make 11, more
  // than `mostLetters`, and the title is left empty. With eight it stays.
  const barText = isRegistering ? '提交' : asked
  // The option may be a text or a function of the card. If it yields nothing, the route's text or
  // 保存 takes its place, also in the registration, where the bar says 提交.
  const buttonText =
    (typeof submitButtonText === 'function' ? submitButtonText(props, context) : submitButtonText) || asked
  // Header and rows get the same scope, so both read and change the one card.
  const scope = { ...props, pingPage, pingV2EventNamePre, params: { regPage, registerForm: isRegistering } }
  // On page 1 it scrolls with the rows; from page 2 on it stands fixed above them. An ordinary
  // page has `TitleBlock` instead.
  const header = isRegistering ? <RegisterHeader {...scope} /> : null
  return (
    <Page wrapperStyle={wrapperStyle} showTitleBar={false}>
      {regPage > 1 ? header : null}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={350}
        // Twice as fast as the page: its heading must not shine through the bar's own title.
        onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(2 * nativeEvent.contentOffset.y)}
      >
        {isRegistering ? null : <TitleBlock {...texts} isHideBlueBlock={options.isHideBlueBlock?.(context)} />}
        {regPage === 1 ? header : null}
        <CardForms
          {...scope}
          ref={form}
          forms={typeof forms === 'function' ? forms(props) : forms}
          saveClicked={saveClicked}
          style={[isRegistering && boxes, options.formsContainerStyle]}
        />
        {options.renderCustomButton && options.isRenderCustomButton?.(context) ? (
          options.renderCustomButton(page)
        ) : (
          <Foot>
            <Button
              type="button_xl_block_blue_round"
              style={{ borderRadius: 6 }}
              sending={isSending}
              onClick={() => page.handleSave()}
            >
              {buttonText}
            </Button>
          </Foot>
        )}
      </ScrollView>
      <Over>
        <FadingTitleBar
          ref={bar}
          fullMode
          useSetNativeProps
          transparentStatusBarBg
          title={title.length + barText.length > mostLetters ? '' : title}
          leftIcon={DefaultIcons.close}
          closeFunc={close}
          rightNode={
            options.isHideTitleRightButton?.(context) ? null : (
              <RightButton onPress={() => page.handleSave()}>{barText}</RightButton>
            )
          }
        />
      </Over>
    </Page>
  )
}
