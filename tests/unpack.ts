// Before the browser tests: their files run side by side and would unpack the browser into each other.
import { browserPath } from './browser'

void browserPath()
