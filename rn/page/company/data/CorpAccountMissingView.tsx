/*
 * Fills a page with one picture and one line of text. Both can be given. CompanyIndex gives
 * neither when the company record has come without a single key, so the bundled picture and the
 * default sentence are shown.
 */
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import emptyPage from '@/resource/kit/state/emptyPage.png'

interface Props {
  /**
   * Only undefined falls back to the default sentence; an empty string would leave the line blank.
   */
  text?: string
  /** The address of a picture. */
  uri?: string
}

/**
 * The padding below is taken off the space used for centring, so the content sits 40 above the
 * true middle.
 */
const { Middle, Picture, Tip } = makeParts(tokens => ({
  Middle: view({ flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 }),
  Picture: netImage({ width: 230, height: 164 }),
  Tip: text({ marginTop: 12, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** The page of a company that is not there. */
export const CorpAccountMissingView = ({
  text = '该企业号不存在',
  uri = getResourceUri({ url: emptyPage }),
}: Props) => (
  <Page appContext={usePageContext()}>
    <Middle>
      <Picture source={{ uri }} resizeMode="contain" />
      <Tip>{text}</Tip>
    </Middle>
  </Page>
)
