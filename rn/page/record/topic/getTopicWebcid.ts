interface Topic {
  circles?: readonly { circle_type?: number | string; eid?: number | string }[]
}

const companyCircle = 5

/** The company in whose circle a topic lies first; otherwise empty. */
export function getTopicWebcid({ circles }: Topic) {
  const [first] = circles ?? []
  return Number(first?.circle_type) === companyCircle ? String(first?.eid || '') : ''
}

export const isCompanyTopic = (topic: Topic) => getTopicWebcid(topic) !== ''
