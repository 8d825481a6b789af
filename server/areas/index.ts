// Every area of the platform's server: each file binds its operations to their answers.
import './common'
import './help'
import './messages'
import './modules'
import './posters'
import './regions'
