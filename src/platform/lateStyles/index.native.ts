export {} // on a phone styles cost nothing until they are used
