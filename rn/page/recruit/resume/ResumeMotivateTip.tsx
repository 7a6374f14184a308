interface Props {
  onClose?: () => void
}

/** What a recruiter gets for answering résumés. Still to be built. */
export const ResumeMotivateTip = (_props: Props) => null
