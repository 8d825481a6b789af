import { Component, type ReactNode } from 'react'

interface Props {
  /** What stands in the children's place after an error. Without it: nothing. */
  instead?(retry: () => void): ReactNode
  /** The children are tried again when this changes. */
  retryOn?: unknown
  onError?(): void
  children: ReactNode
}

/** What can't be drawn takes nothing around it down. Only a class can catch that. */
export class Guard extends Component<Props> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  retry = () => this.setState({ hasFailed: false })

  override componentDidCatch() {
    this.props.onError?.()
  }

  override componentDidUpdate({ retryOn }: Props, { hasFailed }: this['state']) {
    if (hasFailed && retryOn !== this.props.retryOn) this.retry()
  }

  override render() {
    return this.state.hasFailed ? this.props.instead?.(this.retry) : this.props.children
  }
}
