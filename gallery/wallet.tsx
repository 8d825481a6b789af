import { Ledger as Page, LedgerRow } from '../src/components/wallet/Ledger'
import { useSpan } from '../src/components/wallet/useSpan'
import { WalletCard, WalletDivider, WalletRules, WalletSum } from '../src/components/wallet/WalletCard'
import { toast } from '../src/platform/overlays'

